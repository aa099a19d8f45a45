namespace ZarnGame.Battle;

// What the player thinks and feels.
public partial class BattlePlayerInfoPanel
{
    public override void ShowThinking() => dialogPopup.ShowDialog(EDialogSubType.Thinking);

    public override void CloseThinking() => dialogPopup.CloseThinking();
}
