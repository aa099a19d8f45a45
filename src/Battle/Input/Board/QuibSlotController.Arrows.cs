/*
 * Moves one arrow to whatever is chosen, and makes further ones as hints for several slots. Over a
 * slot, an arrow becomes a child of the slot's mark; over a player or wonder, it goes back under
 * the controller and takes a world position. The hints are held in quibArrows and destroyed before
 * a new set is made. Players and wonders are looked up in the running battle, and the arrow is
 * hidden if the lookup fails.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

// Arrows over what is chosen, and over what the player shall choose.
public partial class QuibSlotController
{
    /// <summary>There is one; it moves.</summary>
    public QuibBattleArrow? quibArrow;

    /// <summary>The pattern of the arrows that give a hint.</summary>
    public QuibBattleArrow? hintArrow;
    [NotCopied] private readonly List<QuibBattleArrow> quibArrows = [];

    public virtual void SetArrowHide()
    {
        if (quibArrow != null) quibArrow.Object.Active = false;
        ClearQuibArrows();
    }

    /// <summary>
    /// Destroying and forgetting go together: an arrow left in the list would be destroyed a second
    /// time by the next call.
    /// </summary>
    public void ClearQuibArrows()
    {
        foreach (var arrow in quibArrows) Destroy(arrow.Object);
        quibArrows.Clear();
    }

    public void SetArrowOnSlot(int x, int y)
    {
        if (quibArrow != null) PutOnSlot(quibArrow, new(x, y));
    }

    /// <summary>Each of them gets a hint.</summary>
    public void SetArrowOnSlot(IEnumerable<MapSlotCoordinate> slots)
    {
        ClearQuibArrows();
        if (hintArrow == null) return;
        foreach (var slot in slots)
        {
            var arrow = SceneObject.Instantiate(hintArrow, Transform);
            quibArrows.Add(arrow);
            PutOnSlot(arrow, slot);
        }
    }

    public void SetArrowOnPlayer(int playerKey)
    {
        var isThere = GetPlayerPos(playerKey, out var position);
        if (isThere && quibArrow != null) quibArrow.SetAsPlayer();
        PutAt(isThere, position);
    }

    /// <summary>Highlights the player's arrow and their slot.</summary>
    public void SetArrowOnPlayerAndSlotToRipple(int playerKey)
    {
        SetArrowOnPlayer(playerKey);
        // A player without a slot leaves the earlier select mark as it is.
        if (ClientBattleControllerBase.Instance?.runtimeModel.getPlayer(playerKey)?.currentSlot is { } slot) SetSingleSelectMark(slot.x, slot.y);
    }

    public void SetArrowOnWonder(int wonderKey)
    {
        var isThere = GetWonderPosition(wonderKey, out var position);
        if (isThere && quibArrow != null) quibArrow.SetAsWonder();
        PutAt(isThere, position);
    }

    public static bool GetWonderPosition(int wonderKey, out Vector3 position)
    {
        var view = ClientBattleControllerBase.Instance?.wonderBehaTable.GetValueOrDefault(wonderKey);
        position = view != null ? view.Transform.Position : Vector3.Zero;
        return view != null;
    }

    /// <summary>
    /// The key is an index into playerBehaList; one outside the list gives false and a zero
    /// position.
    /// </summary>
    public static bool GetPlayerPos(int playerKey, out Vector3 position)
    {
        var view = ClientBattleControllerBase.Instance?.playerBehaList.ElementAtOrDefault(playerKey);
        position = view != null ? view.headPos.Position : Vector3.Zero;
        return view != null;
    }

    private void PutOnSlot(QuibBattleArrow arrow, MapSlotCoordinate slot)
    {
        arrow.Object.Active = true;
        arrow.SetAsSlot();
        // The parent comes first, so that the zero below means the origin of the mark. MarkAt
        // makes a mark that is missing.
        arrow.Transform.SetParent(MarkAt(slot.x, slot.y).Transform);
        arrow.Transform.LocalPosition = Vector3.Zero;
    }

    private void PutAt(bool isThere, Vector3 position)
    {
        if (quibArrow == null) return;
        quibArrow.Object.Active = isThere;
        // Takes the arrow off a slot's mark, which it may still hang on from PutOnSlot.
        quibArrow.Transform.SetParent(Transform);
        if (isThere) quibArrow.Transform.Position = position;
    }
}
