using Engine;

namespace ZarnGame.Client;

/// <summary>The tab bar. Each main panel's template ends with its own copy: <c>&lt;NewBottomBar open="cards"/&gt;</c>.</summary>
[NeedsRect]
public class NewBottomBar : Component
{
    /// <summary>The tabs' ids by their numbers in <see cref="ChangeMainPanel"/>, from 1.</summary>
    private static readonly IReadOnlyList<string> TabIds = ["cards", "heroes", "lobby", "shop", "union"];

    [Part] private List<MainTabButton> tabs = [];
    private string open = "lobby";
    [NotCopied] private bool areHintsStale;
    [NotCopied] private ClientDataController? data;

    /// <summary>The id of the tab that is drawn open. A panel that serves two tabs changes it.</summary>
    public string Open
    {
        get => open;
        set
        {
            open = value;
            foreach (var tab in tabs) tab.ShowOpen(tab.SystemConstraintId == open);
        }
    }

    /// <summary>The lobby refreshes its own tabs, together with its other buttons.</summary>
    private bool IsInLobby => open == "lobby";

    public void ChangeMainPanel(int panelNum) => LobbyFeatures.Open(TabIds.ElementAtOrDefault(panelNum - 1) ?? "");

    public void OnClick_Setting() => LobbyFeatures.Open("option");

    public void OnClick_LogOut() => ConnectionController.Instance.SendLogoutRequest(clearPlayerPrefLoginData: true, isForceReload: false);

    protected override void OnEnabled()
    {
        Open = open;
        if (IsInLobby) return;
        data = ClientDataController.Instance;
        data.Changed += OnPlayerChanged;
        foreach (var tab in tabs)
        {
            tab.WaitsForUnlock = false;
            LobbyFeatures.Bind(tab);
        }
        areHintsStale = true;
    }

    protected override void OnDisabled()
    {
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    protected override void OnFrame()
    {
        if (!areHintsStale || data?.fromServerData.playerData.playerDBEntity is null) return;
        areHintsStale = false;
        foreach (var tab in tabs) tab.InvokeUpdateFunction();
    }

    private void OnPlayerChanged(PlayerChange change) => areHintsStale = true;
}
