/*
 * Keeps a player's name over an anchor on the stage: InitRecomendFriendBar stores the anchor and
 * fills in the text, and each late frame moves the label to where the anchor appears on the
 * canvas.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's name over their token in a demonstration battle.</summary>
[NeedsRect]
public class UI_RecommendFriendBar : Component
{
    [Part] private Text nameText = null!;

    [NotCopied] private Transform? anchorPoint;

    public void InitRecomendFriendBar(PlayerBase player, Transform anchor, bool isSelf)
    {
        anchorPoint = anchor;
        nameText.Content = player.info.playerAccountName;
        nameText.Color = isSelf ? BattleDisplayUtilities.BATTLE_ALLY_HP_NAME : BattleDisplayUtilities.BATTLE_RIVAL_HP_NAME;
    }

    public void SetEnable(bool isEnabled) => Object.Active = isEnabled;

    protected override void OnLateFrame()
    {
        // Without an anchor, or when its place can't be found on the canvas, the label stays where
        // it was.
        if (anchorPoint != null && StagePlaces.TryGetOnCanvas(anchorPoint.Position, out var place)) Transform.Position = place;
    }
}
