namespace ZarnGame;

/// <summary>A slot that gives mana to whoever stops there.</summary>
public abstract class MapSlotEffect_AddManaBase(int mana) : MapSlotEffectBase
{
    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        [SlotActions.ChangeMana(player, mana)];
}
