using Engine;

namespace ZarnGame.Client;

/// <summary>A plain choice at the end of a replay: again, back to the menu, or close.</summary>
public class ReplayGameoverPopup : UIPopupBase
{
    [NotCopied] public Action? onClickClose;

    public void OnClick_Close() => Screens.ClosePopupDirectly<ReplayGameoverPopup>(onClickClose);

    public void OnClick_Replay()
    {
        var afterwards = onClickClose;
        if (ClientBattleControllerBase.Instance is ClientReplayBattleController replay) BattleBridgeController.Instance.StartReplay(replay.Source);
        afterwards?.Invoke();
    }

    public void OnClick_BackToMenu() => BattleBridgeController.Instance.FinishReplay(this);

    protected override void ForgetCaller() => onClickClose = null;
}
