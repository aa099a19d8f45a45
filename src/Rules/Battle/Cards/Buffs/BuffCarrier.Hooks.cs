namespace ZarnGame;

// The battle's events, passed to every buff; their actions are joined.
public partial class BuffCarrier
{
    public List<DisplayActionBase> OnTurnStart(BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnTurnEnd(BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerMoveThrough(BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) => throw new NotImplementedException();

    public List<DisplayActionBase> OnStaySlot(MapSlotCoordinate coordinate, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> ConvertDamageData(DamageData damage) => throw new NotImplementedException();

    public List<DisplayActionBase> OnTakeDamage(DamageData damage, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnReceiveHeal(DamageData damage, BattleModel? model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerPreDeath(PlayerBase player, BattleModel model, DamageData damage) =>
        throw new NotImplementedException();

    public List<DisplayActionBase> OnGetMana(ModifyManaDA modifyManaData, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnUseCard(UsingCardInput input, BattleModel model, bool isFromDeck) => throw new NotImplementedException();

    public List<DisplayActionBase> OnAnyPlayerUsingCard(UsingCardInput input, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnDrawCardFromDeck(AbstractZarnCardBase card, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnGetAdditionCard(AbstractZarnCardBase card, BattleModel model) => throw new NotImplementedException();

    public List<DisplayActionBase> OnDiscard(AbstractZarnCardBase card) => throw new NotImplementedException();

    public List<DisplayActionBase> OnPlayerDeath(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    /// <summary>Spirits count down at their caster's turn end, not their holder's.</summary>
    public List<DisplayActionBase> GodBuffTurnCountDown(BattleModel model, int playerIndex) => throw new NotImplementedException();
}
