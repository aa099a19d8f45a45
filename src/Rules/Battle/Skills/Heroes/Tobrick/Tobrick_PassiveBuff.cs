namespace ZarnGame;

/// <summary>Stops on slots that give cards make its holder stronger.</summary>
public class Tobrick_PassiveBuff(CardLevelExcelEntity levelRow) : StackingAttackPassiveBase<TobrickAttackBuff>(levelRow)
{
    public override List<DisplayActionBase>? OnStaySlot(PlayerBase player, MapSlotCoordinate coordinate, BattleModel model) =>
        model.mapData.getSlot(coordinate)!.GivesCard ? RaiseAttack(model) : [];
}
