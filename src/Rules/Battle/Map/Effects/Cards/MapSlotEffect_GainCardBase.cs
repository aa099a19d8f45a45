namespace ZarnGame;

/// <summary>A slot that gives one certain card to whoever stops there.</summary>
public abstract class MapSlotEffect_GainCardBase(int gainCardId) : MapSlotEffectBase
{
    public int gainCardId = gainCardId;

    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        [SlotActions.GainCard(player, model, gainCardId)];
}
