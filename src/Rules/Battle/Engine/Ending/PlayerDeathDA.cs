/*
 * Carries out a player's death, either for good or with a new start as a ghost. PrepareSubActions
 * gathers the buffs' reactions and then either the ghost's reset or the removal of the dead
 * player's god buffs from those still alive. Execute saves status, life, mana and concede status
 * before it overwrites the player, and Undo writes the saved values back, so Undo needs an earlier
 * Execute on the same object.
 */
namespace ZarnGame;

public class PlayerDeathDA : DisplayActionBase
{
    /// <summary>
    /// Card id and number of copies for the ghost's deck: BecomeGhost asks for five level 1 copies
    /// of card 601 and an empty slot deck.
    /// </summary>
    private const int GhostCard = 601;
    private const int GhostDeck = 5;

    public int playerIndex;
    public MapGridSlot? deathSlot;
    public bool IsModeOn_deathAsGhost;
    public EPlayerStatus storedStatus;
    public int storedLife;
    public int storedMana;
    public EConcedeStatus storedConcedeStatus;

    public PlayerDeathDA(int playerIndex, bool IsModeOn_deathAsGhost)
    {
        this.playerIndex = playerIndex;
        this.IsModeOn_deathAsGhost = IsModeOn_deathAsGhost;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        // Emptied first, so that preparing twice does not queue the reactions twice.
        mSubActions?.Clear();
        // An unknown player only means no sub-actions here, whereas Execute throws for it.
        if (model.getPlayer(playerIndex) is not { } player) return;
        AddSubActions(player.buffCarrier.OnPlayerDeath(player, model));
        if (IsModeOn_deathAsGhost) subActions.AddRange(BecomeGhost(player));
        else foreach (var other in model.alivePlayers) AddSubActions(other.buffCarrier.RemoveAllGodBuffFromPlayer(model, playerIndex));
    }

    /// <summary>A ghost starts again with new cards and the ghost buff.</summary>
    private static IEnumerable<DisplayActionBase> BecomeGhost(PlayerBase player)
    {
        var index = player.playerIndex;
        yield return new ResetHandAndDeckDA(
            index, [.. Enumerable.Repeat(new MorviaTuple<int, int>(GhostCard, 1), GhostDeck)],
            GameDefinitions.Instance.STARTING_DRAW_CARDS_COUNT, slotCards: []);
        foreach (var buff in player.buffCarrier.buffDictionary.Values)
            if (!buff.hasRemoved) yield return new RemoveBuffDA(index, buff.BuffId);
        // The removals above cover buffs the player held before, so the ghost buff must come after
        // them and is not removed again.
        yield return new AddBuffDA(index, player.buffCarrier.GetNextCounter(), new DeathGhostBuff(), showAnimation: true);
    }

    public override void Execute(BattleModel model)
    {
        var player = model.getPlayer(playerIndex) ?? throw new DAExecuteExcetion(this, "PlayerIndex Not exist");
        storedStatus = player.status;
        storedLife = player.currentLife;
        storedMana = player.currentMana;
        storedConcedeStatus = player.concedeStatus;
        player.currentLife = 0;
        player.status = EPlayerStatus.Death;
        player.concedeStatus = EConcedeStatus.ConcedeConfirm;
        deathSlot = player.currentSlot;
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.status = storedStatus;
        player.currentLife = storedLife;
        player.currentMana = storedMana;
        player.concedeStatus = storedConcedeStatus;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
