/*
 * Shows one emoji with its name, lock and mark of use, and lets an owned one be dragged.
 * OnBeginDrag creates a copy that follows the pointer by itself, and OnEndDrag removes it and
 * reports the place to the popup. The field dragged is set only while such a copy exists.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An emoji's tile in the collection. A click plays it; an owned one can be dragged to the loadout.</summary>
[NeedsRect]
public class SingleChangeEmojiObject : Component, IDragHandler
{
    private const string localizeCat = "UIChangeEmojiPopup";

    [Part] public SingleEmojiObject emoji = null!;
    [Part] private ButtonAnimationComponent button = null!;
    [Part] private Text nameText = null!;
    [Part] private SceneObject usinsBar = null!;
    [Part] private SceneObject lockImage = null!;

    [NotCopied] private ChangeEmojiPopup popup = null!;
    [NotCopied] private SingleDragableEmojiObject? dragged;
    [NotCopied] private bool isHas;

    /// <summary>
    /// Looked up by the view's current ID, so it is valid only after InitialAtWait has set that
    /// view.
    /// </summary>
    private MotionEmojiExcelEntity nowEmoji => MotionEmojiExcelManager.Instance.GetDataByID(emoji.emojiID)!;

    public void InitialAtWait(ChangeEmojiPopup popup, string emojiID, bool isHas, bool isUsing)
    {
        this.popup = popup;
        this.isHas = isHas;
        // Must come before the name, which is read through nowEmoji.
        emoji.InitialAtWait(0, emojiID, isHas);
        nameText.Content = nowEmoji.GetDisplayName();
        usinsBar.Active = isUsing;
        lockImage.Active = !isHas;
    }

    public void OnClick()
    {
        emoji.PlayAnimationWithoutSound();
        // For a missing emoji, the click also tells how to get it.
        if (isHas) return;
        var way = Localizer.GetLocalization(localizeCat, $"{nowEmoji.getPath}");
        Screens.ShowLifeTimeMessage(string.Format(Localizer.GetLocalization(localizeCat, "GetPathDesc"), way));
    }

    public void OnBeginDrag(PointerEvent e)
    {
        if (!isHas) return;
        button.SetDragged();
        var template = StaticDataGetter.LoadUI(nameof(SingleDragableEmojiObject));
        dragged = SceneObject.Instantiate(template, popup.Transform).GetComponent<SingleDragableEmojiObject>()!;
        dragged.Init(emoji.emojiID);
    }

    /// <summary>
    /// Nothing to do here, as the copy moves itself each frame.
    /// </summary>
    public void OnDrag(PointerEvent e) { }

    public void OnEndDrag(PointerEvent e)
    {
        // No copy means that the emoji isn't owned, or that the tile was disabled during the drag.
        if (dragged == null) return;
        DropCopy();
        // A cancelled pointer leaves the loadout as it is.
        if (!Object.World.Input.PointerCancelled) popup.Check_UsingIndex(emoji.emojiID, Object.World.Input.PointerPosition);
    }

    /// <summary>
    /// A tile that is hidden during a drag would otherwise leave its copy on the screen.
    /// </summary>
    protected override void OnDisabled() => DropCopy();

    private void DropCopy()
    {
        if (dragged != null) Destroy(dragged.Object);
        dragged = null;
    }
}
