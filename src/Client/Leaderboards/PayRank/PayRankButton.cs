namespace ZarnGame.Client;

/// <summary>The lobby's way to the payment event.</summary>
internal sealed class PayRankButton : LobbyFeature
{
    public override string ButtonId => "twd";

    public override bool IsButtonShown => HasEvent;

    public static bool HasEvent => Player is { current_PayRankLeaderBoard: not null, haveFirstRechargeGiftMission: false };

    /// <summary>The rounds come with the player, so a round that began since the login is loaded first.</summary>
    public static void OpenBoard()
    {
        if (Player.current_PayRankLeaderBoard?.subDataDic.Values.All(PayRank_LeaderBoardContainer.CheckNeedToAdd) != false) Open();
        else GetAllDataRequestAndResponseHandler.Reload(Open);

        static void Open()
        {
            if (HasEvent && Screens.currentPanel is MainPanel) Screens.PopupDirectly<PayRank_LeaderBoardPopup>();
        }
    }

    public override void OnClick() => OpenBoard();

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        base.UpdateButton(button);
        ((ButtonAnimationComponent_PayRank)button).PayRank_BTN_Script.RandomShow();
    }
}
