/*
 * Starts a fresh shop record, with nothing carried over, and fills it.
 */
namespace ZarnGame;

public sealed class ShopFunc_CreateFromExcel : ShopFunc_ExcelBase
{
    protected override ShopMainDBEntity CreateTarget() => AddMissingSlots(CreateMain());
}
