namespace ZarnGame.Battle;

// What the player thinks and feels.
public partial class BattlePlayerInfoPanel
{
    public override void ShowThinking() => dialogPopup.ShowThinking(isAway);

    public override void CloseThinking() => dialogPopup.CloseThinking();
}
