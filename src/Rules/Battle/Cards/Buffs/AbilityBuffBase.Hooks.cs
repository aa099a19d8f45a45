namespace ZarnGame;

// Hooks called by the BuffCarrier. Returning null means that nothing happens.
public abstract partial class AbilityBuffBase
{
    /// <summary>The holder is about to receive damage, whose record the buff may rewrite.</summary>
    public virtual List<DisplayActionBase>? ConvertDamageData(DamageData damage, PlayerBase player) => null;

    /// <summary>Changes the holder's attack percentage.</summary>
    public virtual void BuffAttack(DamageData damage, PlayerBase player) { }

    /// <summary>Changes the holder's defence percentage.</summary>
    public virtual void BuffDefense(DamageData damage, PlayerBase player) { }

    // Two later passes, when a damage is applied to life.
    public virtual void SecondBuffDefense(DamageData damage, PlayerBase player) { }

    public virtual void ThirdBuffDefence(DamageData damage, PlayerBase player) { }

    public virtual List<DisplayActionBase>? OnTurnStart(BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) => null;

    /// <summary>The holder has made one step.</summary>
    public virtual List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) => null;

    /// <summary>The damage that it does to whoever meets its holder. Of several such damages only the hardest is done.</summary>
    public virtual int DamageOfMeeting => 0;

    /// <summary>Another player's step ended on the holder's slot.</summary>
    public virtual List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) => null;

    /// <summary>Damage other than heals and damage on death.</summary>
    public virtual List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model) => null;

    /// <param name="model">null while ratios are computed; then only the heal percentage may be changed.</param>
    public virtual List<DisplayActionBase>? OnReceiveHeal(PlayerBase player, DamageData damage, BattleModel? model) => null;

    /// <summary>The holder is about to gain mana; the buff may change the amount.</summary>
    public virtual List<DisplayActionBase>? OnGetMana(PlayerBase player, ModifyManaDA modifyManaData, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck) => null;

    /// <summary>Called on the prototype passed in, before its clone is stored.</summary>
    public virtual List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) => null;

    public virtual List<DisplayActionBase>? OnGetAdditionCard(PlayerBase player, AbstractZarnCardBase card, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnDrawCardFromDeck(PlayerBase player, AbstractZarnCardBase card, BattleModel model) => null;

    /// <summary>The holder sold or discarded a card.</summary>
    public virtual List<DisplayActionBase>? OnDiscard(PlayerBase player, AbstractZarnCardBase card) => null;

    public virtual List<DisplayActionBase>? OnStaySlot(PlayerBase player, MapSlotCoordinate coordinate, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnPlayerDeath(PlayerBase player, BattleModel model) => null;

    /// <summary>Called when a damage would be lethal.</summary>
    public virtual List<DisplayActionBase>? OnPlayerPreDeath(PlayerBase player, BattleModel model, DamageData damage) => null;

    public virtual List<DisplayActionBase>? OnAddOtherBuff(AbilityBuffBase newBuff, BattleModel model) => null;

    /// <summary>Called when the buff ends. A second call returns no actions.</summary>
    public virtual List<DisplayActionBase> OnRemoveSelf(BattleModel model)
    {
        if (hasRemoved) return [];
        hasRemoved = true;
        return [new RemoveBuffDA(buffCarrier.ownerPlayer.playerIndex, buffId)];
    }

    /// <summary>Called when this buff replaces an older one of its type, before that one is removed.</summary>
    public virtual void TakeOver(AbilityBuffBase older) { }

    public virtual List<DisplayActionBase>? OnAnyPlayerUsingCard(UsingCardInput input, BattleModel model) => null;
}
