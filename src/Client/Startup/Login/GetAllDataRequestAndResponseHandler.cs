namespace ZarnGame.Client;

/// <summary>Loads the whole player after a login and starts what follows it.</summary>
/// <param name="isReconnect">The game goes on where it was, unless no load has succeeded yet.</param>
public sealed class GetAllDataRequestAndResponseHandler(Action<GetAllPlayerDataResponse>? callback, bool isReconnect)
    : TemplateRequestAndResponseHandler<GetAllPlayerDataResponse>(callback)
{
    private const int AfterLoginPriority = 5;

    private Action? onReloaded;

    /// <summary>Loads the player again while the game goes on, for what the server renews without an event.</summary>
    public static void Reload(Action? onLoaded = null) => new GetAllDataRequestAndResponseHandler(null, isReconnect: true) { onReloaded = onLoaded }.Send();

    public override void Send()
    {
        connectionController.SendCustomLogToWeb("GetAll", "Before");
        Send(new GetAllPlayerDataRequest(Player.loginData));
    }

    protected override void OnSuccess(GetAllPlayerDataResponse response)
    {
        if (response.retData is not { } player) return;
        var isFirstLoad = !isReconnect || !connectionController.IsPlayerLoaded;
        connectionController.IsPlayerLoaded = true;
        ClientDataController.Instance.Install(player);
        connectionController.RepeatUnansweredChanges();
        Morvia.Game.Utilities.BeaconManager.Instance.RecordGetAllData(response);
        if (TutorialRuntimeManager.instance is { } tutorial) tutorial.Init(() => tutorial.ToggleTutorial(isOn: true));
        if (isFirstLoad) StartGame();
        onReloaded?.Invoke();
        connectionController.SendCustomLogToWeb("GetAll", "After", new() { ["result"] = response.Result.ToString() });
    }

    private void StartGame()
    {
        var flow = connectionController.LoginFlow;
        var showLoadingPanel = false;
        if (flow?.GetAfterLoginAction(out showLoadingPanel) is { } action)
        {
            connectionController.HoldActions();
            connectionController.StoreActionOrExecuteRightAway((AfterLoginPriority, action));
        }

        if (flow is { IsLoginPanelShown: true }) flow.HideLoginPanel(Continue);
        else if (OverlapUIManager.HasInstance && Screens.IsPanelExistAndShow<PauseDisconnectPanel>()) Screens.HidePanel<PauseDisconnectPanel>(Continue);
        else Continue();

        void Continue()
        {
            if (showLoadingPanel) flow!.ShowLoadingPanel(connectionController.RunAction);
            else connectionController.RunAction();
            connectionController.UpdatePlayerStat();
        }
    }
}
