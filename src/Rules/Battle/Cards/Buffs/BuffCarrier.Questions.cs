namespace ZarnGame;

// What the engine asks about the holder, answered by all buffs together.
public partial class BuffCarrier
{
    public void ApplyBuffAttackComputation(DamageData damage) => throw new NotImplementedException();

    public void ApplyDefenseAttackComputation(DamageData damage) => throw new NotImplementedException();

    public void ApplySecondDefense(DamageData damage) => throw new NotImplementedException();

    public void ApplyThirdDefence(DamageData damage) => throw new NotImplementedException();

    public void checkAndModifyNPCByBuff(NPCBase npc) => throw new NotImplementedException();

    public bool CheckAbleToControlChar() => throw new NotImplementedException();

    public bool CheckAbleToPlayCardFromDeck() => throw new NotImplementedException();

    public bool CheckAbleToTriggerGrid() => throw new NotImplementedException();

    public bool CheckAbleToTriggerNPC() => throw new NotImplementedException();

    public bool IsFreezeMoving() => throw new NotImplementedException();

    public bool CheckToChangeCard(int cardId, out int outputId) => throw new NotImplementedException();

    public bool CheckCardHasOriginVersion(int cardId, out int outputId) => throw new NotImplementedException();

    public int GetTotalDiceCount() => throw new NotImplementedException();

    public bool CheckAbleToResistDamage(
        int currentPlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase> actions) =>
        throw new NotImplementedException();

    public bool CheckAbleToReflectDamage(
        int currentPlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase> actions) =>
        throw new NotImplementedException();

    /// <summary>Uses up the first anti-robbery secret.</summary>
    public bool CheckAntiRobbery(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        throw new NotImplementedException();

    /// <summary>Uses up the first awake secret.</summary>
    public bool CheckAwakeTakePlace(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        throw new NotImplementedException();
}
