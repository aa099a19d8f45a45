namespace ZarnGame;

/// <summary>A demon whose spirit uses the attack of the player after its victim.</summary>
public abstract class WoundDemonNPCBase : GodDemonNPC
{
    protected WoundDemonNPCBase(int cardId, int cardLevel) : base(cardId, cardLevel) { }

    protected WoundDemonNPCBase(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(card, aliveTurns, priorityIndex) { }

    protected override int GetSpiritCaster(PlayerBase player, BattleModel model) => model.GetNextPlayer(player.playerIndex).playerIndex;

    protected override List<object> GetShownNumbers(CardLevelExcelEntity row) => [row.param2, row.param1];
}
