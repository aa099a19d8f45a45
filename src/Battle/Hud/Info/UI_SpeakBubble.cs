/*
 * Shows a spoken line over a character's token for a limited time. Initial sets the portrait and
 * hides the bubble, SetAnchor names what to follow, and SetDialog fills in the text and starts the
 * timer. OnFrame then moves the bubble along and hides it when the time is up or the anchor is
 * gone. SetAnchor belongs before SetDialog, since a bubble without an anchor vanishes in the next
 * frame.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What a character says, for a moment, over their token.</summary>
[NeedsRect]
public class UI_SpeakBubble : Component
{
    private const string s_CharVoiceTextCategory = "CharVoiceTextCategory";

    [Part] public SceneObject GO = null!;
    [Part] public Image headIcon = null!;
    [Part] public Text dialogText = null!;
    [NotCopied] private Transform? anchorPoint;

    /// <summary>Seconds until it disappears.</summary>
    [NotCopied] private float deleteTime;

    public void Initial(PlayerBase player)
    {
        GO.Active = false;
        headIcon.Sprite = StaticDataGetter.LoadRoleToken(player.characterCard.cardId, player.info.charModelID);
        Transform.LocalScale = Vector3.One;
        Transform.LocalRotation = Quaternion.Identity;
    }

    public void SetAnchor(Transform anchor) => anchorPoint = anchor;

    /// <param name="dialogIndex">The line's id; 0 says nothing.</param>
    public void SetDialog(int dialogIndex)
    {
        // With voices switched off the written line is left out too.
        if (dialogIndex == 0 || !ClientDataController.Instance.clientLocalData.voice_on) return;
        dialogText.Content = Localizer.GetLocalization(s_CharVoiceTextCategory, $"{dialogIndex}");
        // Placed before it becomes visible, so that it does not show up at its former position.
        Follow();
        GO.Active = true;
        // A new line replaces the present one and gets the full time again.
        deleteTime = GameDefinitions.Instance.DIALOG_CLOSE_TIME;
    }

    protected override void OnFrame()
    {
        if (!GO.Active) return;
        Follow();
        deleteTime -= Object.World.Clock.FrameTime;
        if (deleteTime <= 0 || anchorPoint == null) GO.Active = false;
    }

    private void Follow()
    {
        // If no place on the canvas is found, the bubble stays at its last one while its time runs
        // on.
        if (anchorPoint != null && StagePlaces.TryGetOnCanvas(anchorPoint.Position, out var place)) Transform.Position = place;
    }
}
