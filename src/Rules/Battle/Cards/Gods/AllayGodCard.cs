namespace ZarnGame;

public class AllayGodCard : AbstractZarnCardBase
{
    static bool IsGuarded(BattleModel model) => model.getCurrentPlayer()?.buffCarrier.CheckHasThisBuff(EBuffType.AllayGod) ?? false;

    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input) =>
        IsGuarded(controller.dataModel) ? GameOPResultCode.BattleCard_AlreadyHaveSecret : base.checkUsing(controller, input);

    public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input)
    {
        var model = controller.dataModel;
        return
        [
            .. base.useThisCard(controller, input),
            .. model.players[input.targetPlayerIndex].buffCarrier.AddBuff(new AllayGodBuff(), model, int.MinValue, shouldExclusive: true),
        ];
    }

    public override void PreExecuteAtModel(BattleModel model, UsingCardInput input)
    {
        base.PreExecuteAtModel(model, input);
        var player = model.getCurrentPlayer()!;
        new AddBuffDA(player.playerIndex, player.buffCarrier.GetNextCounter(), new AllayGodBuff(), showAnimation: true).ExcuteOutside(model);
    }

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) =>
        IsGuarded(model) ? [] : base.GetAllPossibleInput(model, input);
}
