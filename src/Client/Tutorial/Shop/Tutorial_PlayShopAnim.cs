/*
 * Flashes the slots of the shop that is on screen at the start, one per interval, and finishes
 * after the last.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Flashes the open shop's slots one after another.</summary>
public class Tutorial_PlayShopAnim : Tutorial_SubFunctionBase
{
    private const float Interval = 0.2f;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        // With any other panel the count is 0, so the step finishes without flashing.
        StartRoutine(Flashing(Screens.currentPanel is ShopPanel shop ? shop.rightContent.GetSlotListCount() : 0));
    }

    private IEnumerator Flashing(int slotCount)
    {
        for (var index = 0; index < slotCount; index++)
        {
            yield return Wait.Seconds(Interval);
            // Looked up again after each wait, because the player may have left the shop
            // meanwhile.
            if (Screens.currentPanel is ShopPanel shop) shop.rightContent.PlayerItemAnim(index);
        }
        Finish(callFinishAction: true);
    }
}
