/*
 * Keeps all player blocks in step with the battle and opens the explanations they ask for. Init
 * without players readies the turn plates, Init with players builds the blocks, and Refresh then
 * redraws them for the acting player. Blocks call back through the Child_ methods, which remember
 * the player in question so that Refresh can renew an open explanation. OnGameOver removes the
 * blocks again.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Every player's block, the turn, and what a pointer on a block explains.</summary>
public partial class BattlePlayerInfoRootPanel : UIBase
{
    /// <summary>Blocks of the own side and of rivals where two play, and the small one for more.</summary>
    [Part] public SceneObject battlePlayerInfoPanelPrefab = null!;
    [Part] public SceneObject battleRivalInfoPanelPrefab = null!;
    [Part] public SceneObject battlePlayerInfoPanelPrefab_Multi = null!;
    [Part] public Transform leftRoot = null!;
    [Part] public Transform rightRoot = null!;
    [Part] public Transform mutliRoot = null!;

    /// <summary>The turn where two play, and where more do.</summary>
    [Part] public BattleInfoRoot_TurnInfo turnInfo_TOP = null!;
    [Part] public BattleInfoRoot_TurnInfo turnInfo_LEFT = null!;
    [Part] public BattleBuffInfoPanel buffInfoPanel = null!;
    [Part] public BattleCharInfoPanel charInfoPanel = null!;

    /// <summary>By player index.</summary>
    [NotCopied] public readonly Dictionary<int, BattlePlayerInfoPanel_Base> playerInfoPanels = [];

    /// <summary>Whom the latest explanation is about.</summary>
    [NotCopied] private PlayerBase? explained;

    public void Init()
    {
        turnInfo_TOP.Init();
        turnInfo_LEFT.Init();
        RemoveBlocks();
    }

    /// <summary>The battle's players are known.</summary>
    public void Init(IReadOnlyList<PlayerBase> players)
    {
        // Lists of one or none also take the layout for two.
        if (players.Count > 2) Init_WithMorePlayer(players);
        else Init_Wtih2Player(players);
    }

    public void Refresh(int currentPlayerIndex)
    {
        foreach (var block in playerInfoPanels.Values) block.RefreshAll(currentPlayerIndex);
        GiveCrowns();
        RefreshBattleInfo();
        // The player is remembered even after the explanation closes, so IsShow decides below
        // whether anything is redrawn.
        if (explained is null) return;
        if (buffInfoPanel.IsShow) buffInfoPanel.SetData_Buffs(explained);
        if (charInfoPanel.IsShow) charInfoPanel.SetData(explained);
    }

    public void OnGameOver() => RemoveBlocks();

    /// <summary>
    /// Goes by what is really visible: if a parent is hidden, a click sets this object active
    /// rather than inactive.
    /// </summary>
    public void OnClick_TogglePlayerInfo() => Object.Active = !Object.ActiveInHierarchy;

    public void Child_OnPointDown_BuffInfO(PlayerBase? player)
    {
        // The two explanations exclude each other, so the other one closes first. The panel is
        // filled before it is shown, lest it open with the previous player's data.
        charInfoPanel.Hide();
        explained = player;
        if (player is null) return;
        buffInfoPanel.SetData_Buffs(player);
        buffInfoPanel.Show();
    }

    public void Child_OnPointDown_CharacterInfO(PlayerBase? player)
    {
        buffInfoPanel.Hide();
        explained = player;
        if (player is null) return;
        charInfoPanel.SetData(player);
        charInfoPanel.Show();
    }

    public void Child_OnPointUp()
    {
        buffInfoPanel.Hide();
        charInfoPanel.Hide();
    }

    public void Child_OnPointExit() => Child_OnPointUp();

    public void RefreshBattleInfo()
    {
        // Without a battle the count is 0, which the plates show as turn 1.
        var turn = ClientBattleControllerBase.Instance?.runtimeModel.turnCount ?? 0;
        turnInfo_TOP.RefreshTurn(turn);
        turnInfo_LEFT.RefreshTurn(turn);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Escape is asked for only while an explanation is open; otherwise the key press is left
        // alone.
        if ((buffInfoPanel.IsShow || charInfoPanel.IsShow) && Object.World.Input.TakeDown(Key.Escape)) Child_OnPointUp();
    }

    /// <summary>Gives the crown to the players with the most life; there may be several.</summary>
    private void GiveCrowns()
    {
        // The added 0 keeps Max from throwing when there are no blocks. With lives of 700, 900 and
        // 900, the last two get crowns.
        var most = playerInfoPanels.Values.Select(static block => block.ownerPlayer.currentLife).Append(0).Max();
        foreach (var block in playerInfoPanels.Values) block.SetCrown(block.ownerPlayer.currentLife == most);
    }

    private void RemoveBlocks()
    {
        // Explanations close along with the blocks they were called from.
        Child_OnPointUp();
        foreach (var block in playerInfoPanels.Values) Destroy(block.Object);
        // Destroyed blocks must leave the dictionary, or the next Refresh would still redraw them.
        playerInfoPanels.Clear();
    }
}
