namespace ZarnGame;

internal sealed class ChestReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        const string Pictures = "Sprite/ChestSprite/";
        check.Each<ChestMainExcelEntity>(chest =>
        {
            check.Sprite(Pictures, chest.closeImageName);
            check.Sprite(Pictures, chest.openImageName);
        });
        check.Each<ChestInfoExcelEntity>(content =>
        {
            check.Row<ChestMainExcelEntity>(content.chestType);
            check.Row<FortuneChestParamExcelEntity>(content.fortuneChestParamId);
        });
        check.Each<ChestSlotExcelEntity>(slot => check.Row<ChestMainExcelEntity>(slot.chestType));
        check.Each<ChestDescriptionExcelEntity>(text => check.Row<ChestMainExcelEntity>(text.chestType));
        check.Each<ChestCycleExcelEntity>(place => check.Row<ChestMainExcelEntity>(place.chestTypeName));
        check.Each<RewardContentExcelEntity>(reward => check.Row<ChestMainExcelEntity>(reward.chestType));
    }
}
