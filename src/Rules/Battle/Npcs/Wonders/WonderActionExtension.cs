/*
 * Finds a map sundry by index and returns it as a wonder, throwing with the calling action
 * attached if it is missing or of another kind.
 */
namespace ZarnGame;

internal static class WonderActionExtension
{
    public static WonderSundry FindWonder(this DisplayActionBase action, BattleModel model, int index)
    {
        var sundry = model.mapData.GetSundryObject(index) ?? throw new DAExecuteExcetion(action, "Sundry is not exist");
        return sundry as WonderSundry ?? throw new DAExecuteExcetion(action, "Sundry is not a wonder");
    }
}
