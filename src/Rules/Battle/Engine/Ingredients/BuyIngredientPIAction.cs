using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class BuyIngredientPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public EGuildBossFightIngredientType ingredientType;
    [ProtoMember(30)] public int accquireAmount;
    [ProtoMember(40)] public int requireMana;
    [ProtoMember(50)] public bool buyIngredientOrNot;
    public bool manaIsEnoughToBuy;
    public PlayerBase? player;

    public BuyIngredientPIAction() { }

    public BuyIngredientPIAction(int playerIndex, 
        EGuildBossFightIngredientType ingredientType, int accquireAmount, int requireMana, bool buyIngredientOrNot) : base(playerIndex)
    {
        this.ingredientType = ingredientType;
        this.accquireAmount = accquireAmount;
        this.requireMana = requireMana;
        this.buyIngredientOrNot = buyIngredientOrNot;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.AcceptBuyIngredient;

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => throw new NotImplementedException();
}
