/*
 * Sorts a building by how far its middle lies from the diagonal, and chooses its opacity.
 * SetOneDecoData calls SetLayer and then SetInitColor, both after the middle is known. Where a
 * building may fade, a routine sets the colour once the battle has slots to test.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A building. Those nearer than the board's diagonal are drawn over the battle, and fade if they hide a slot.</summary>
public class BattleDecoration_Construction : BattleDecoration_Base
{
    private const int PreviewOrder = 1000;

    private bool IsInFront => middleZarnPos.X > middleZarnPos.Y;

    public override void SetLayer(int order)
    {
        // A middle of (7, 2.5) gives 4, in front; (2, 5) gives -3, behind.
        var nearness = (int)(middleZarnPos.X - middleZarnPos.Y);
        if (IsInFront) Sort(SortingLayerNames.BattleDecoFront, nearness, LayerIndex.BattleFrontDecos);
        else Sort(SortingLayerNames.BattleDecoBack, nearness, LayerIndex.BattleBackDecos);
    }

    public override void SetFakeLayer(int order) => Sort(SortingLayerNames.BattleDecoFront, order + PreviewOrder, LayerIndex.BattleFrontDecos);

    public override void SetInitColor()
    {
        // An earlier wait could otherwise overwrite the new colour.
        StopAllRoutines();
        if (useHalfClear && IsInFront) StartRoutine(ColorWhenTheBoardStands());
        else SetToFullColor();
    }

    private IEnumerator ColorWhenTheBoardStands()
    {
        while (ClientBattleControllerBase.Instance is { slotBehaTable.Count: 0 }) yield return null;
        if (IsOverlapBattleSlot()) SetToHalfAlpha();
        else SetToFullColor();
    }
}
