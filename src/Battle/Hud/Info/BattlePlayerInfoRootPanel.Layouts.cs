/*
 * Builds the blocks for one of two layouts. Each layout shows its own turn plate, removes the old
 * blocks, works out which side is the viewer's, and has Add make and register one block per
 * player. IsLocal decides who sits at this device, and LeftPlayerOf, which a subclass may
 * override, whose side counts as the own one.
 */
using Engine;

namespace ZarnGame.Battle;

// Two players face each other; more stand in a column.
public partial class BattlePlayerInfoRootPanel
{
    /// <summary>Whose team takes the left side where two play.</summary>
    protected virtual PlayerBase? LeftPlayerOf(IReadOnlyList<PlayerBase> players) => players.LastOrDefault(IsLocal);

    private void Init_Wtih2Player(IReadOnlyList<PlayerBase> players)
    {
        ShowTurnAt(turnInfo_TOP);
        RemoveBlocks();
        leftRoot.LocalScale = rightRoot.LocalScale = new(1);
        // The old blocks are gone by now, so without a left player the panel stays empty and only
        // the log tells.
        if (LeftPlayerOf(players) is not { } self)
        {
            Log.Error("BattlePlayerInfoRootPanel BUG OCCURS AT CREATION");
            return;
        }
        foreach (var player in players)
        {
            // The team decides, not the seat: allies of the left player get the own look, too.
            var looksOwn = player.IsAllyOf(self);
            Add(player, players.Count, looksOwn, looksOwn ? battlePlayerInfoPanelPrefab : battleRivalInfoPanelPrefab, looksOwn ? leftRoot : rightRoot);
        }
    }

    private void Init_WithMorePlayer(IReadOnlyList<PlayerBase> players)
    {
        ShowTurnAt(turnInfo_LEFT);
        RemoveBlocks();
        // Nobody is local when the battle is only watched; then no block is marked as one's own or
        // as an ally's. If several are local, the last one counts.
        var self = players.LastOrDefault(IsLocal);
        var side = LeftPlayerOf(players);
        var hasSides = BattleDisplayUtilities.HasSides(players, isWatched: self is null);
        foreach (var player in players)
        {
            Add(player, players.Count, player == self, battlePlayerInfoPanelPrefab_Multi, mutliRoot);
            var block = (BattlePlayerInfoPanel_multi)playerInfoPanels[player.playerIndex];
            block.allyTag.Active = self is not null && player != self && player.IsAllyOf(self);
            // Without sides the bar gets null and falls back to the colour of the player's seat.
            block.ShowSide(hasSides ? side is not null && player.IsAllyOf(side) : null);
        }
    }

    private void Add(PlayerBase player, int playerCount, bool looksOwn, SceneObject pattern, Transform parent)
    {
        var made = SceneObject.Instantiate(pattern, parent);
        made.Active = true;
        // Player indices must be unique: a repeated one would replace the entry, and RemoveBlocks
        // could no longer reach the first block.
        var block = playerInfoPanels[player.playerIndex] = made.GetComponent<BattlePlayerInfoPanel_Base>()!;
        block.SetData(player, this, looksOwn, playerCount, panelSize: 1);
        // They would roll up from zero.
        block.txtLife.SetNumberForce(player.currentLife);
        block.txtMana.SetNumberForce(player.currentMana);
    }

    private void ShowTurnAt(BattleInfoRoot_TurnInfo place)
    {
        // The hidden plate still gets each new turn from RefreshBattleInfo.
        turnInfo_TOP.Object.Active = place == turnInfo_TOP;
        turnInfo_LEFT.Object.Active = place == turnInfo_LEFT;
    }

    /// <summary>Without seats and without an account, as in trials, the even teams are this side.</summary>
    private static bool IsLocal(PlayerBase player)
    {
        var battle = ClientBattleControllerBase.Instance;
        var hasSeats = battle?.GetConnectionType() is EBattleConnectionType.Online
            || ClientDataController.Instance.fromServerData.playerData.playerDBEntity is not null;
        // A player missing from the inputs is not local. The race also decides when there is an
        // account but no battle: 0 and 2 are this side, 1 and 3 are not.
        return hasSeats && battle is not null
            ? battle.playerInputs.TryGetValue(player.playerIndex, out var seat) && seat.isSelf
            : player.info.belongRace % 2 == 0;
    }
}
