/*
 * Shows a character's face over an anchor for a limited time. Initial hides the icon and looks up
 * the picture name, SetAnchor gives the point to follow, and SetEmoji picks the face and starts
 * the countdown that OnLateFrame runs down. The icon's Active flag doubles as the running state.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A hero's own face in a mood, for a moment over their token.</summary>
[NeedsRect]
public class UI_EmojiBubble : Component
{
    [Part] public Image headIcon = null!;

    [NotCopied] private Transform? anchorPoint;
    [NotCopied] private string char_name = "";

    /// <summary>Seconds until it disappears.</summary>
    [NotCopied] private float deleteTime;

    public void Initial(BattleCharacter character)
    {
        headIcon.Object.Active = false;
        Transform.LocalScale = Vector3.One;
        char_name = BaseCardExcelManager.Instance.GetDataByID(character.playerBaseData.characterCard.cardId)?.imageName ?? "";
    }

    public void SetAnchor(Transform anchor) => anchorPoint = anchor;

    /// <param name="dialogIndex">A row of <see cref="EmojiRelatedExcelEntity"/>.</param>
    public void SetEmoji(string dialogIndex)
    {
        if (EmojiRelatedExcelManager.Instance.GetDataByID(dialogIndex) is not { } row) return;
        // Without a matching face nothing changes, so one that is already showing keeps its
        // remaining time.
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/EmojiIcon/", $"{char_name}_{row.emojiType}") is not { } face) return;
        headIcon.Sprite = face;
        headIcon.Object.Active = true;
        deleteTime = GameDefinitions.Instance.DIALOG_CLOSE_TIME;
    }

    protected override void OnLateFrame()
    {
        if (!headIcon.Object.Active) return;
        // A missing anchor hides the face even with time left.
        if ((deleteTime -= Clock.FrameTime) <= 0 || anchorPoint == null) headIcon.Object.Active = false;
        else if (StagePlaces.TryGetOnCanvas(anchorPoint.Position, out var place)) Transform.Position = place;
    }
}
