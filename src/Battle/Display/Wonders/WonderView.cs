using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The view of a wonder that an action changes.</summary>
public static class WonderView
{
    /// <summary>Seconds until the dust has settled and the next banner may come.</summary>
    private const float TimeToLook = 1.2f;

    /// <summary>Shows owner, kind and level as they are now, on the wonder and on its slots.</summary>
    public static WonderBehavior RefreshWonder(this ClientBattleControllerBase controller, int index, IDAHandlerBase handler)
    {
        if (controller.getSundry(index) is not { } thing) throw new BattleDisplayException(handler, "Cannot found Sundry");
        if (thing is not WonderBehavior view) throw new BattleDisplayException(handler, "Cannot found Wonder");
        var wonder = controller.runtimeModel.mapData.GetWonderObject(index);
        view.SetData(wonder);
        foreach (var slot in controller.slotBehaTable.Values.SelectMany(static column => column.Values))
            if (slot.SlotData is { slotEffect: MapSlotEffect_Wonder effect } data && effect.linkWonderId == index)
                slot.SetData(data, wonder, ShowPreEffect: false);
        return view;
    }

    /// <summary>Shows a wonder being built or broken, and ends when the result could be seen for a moment.</summary>
    public static IEnumerator ShowWonderEffect(this ClientBattleControllerBase controller, TriggerEvent change, WonderBehavior wonder)
    {
        var hasStruck = false;
        DisplayerHandler.Instance.SetWonderEffect(change, wonder.Transform.Position, wonder, controller.wonderBehaTable, _ => hasStruck = true);
        yield return Wait.Until(() => hasStruck);
        yield return new BattleUseWaitForSec(TimeToLook);
    }
}
