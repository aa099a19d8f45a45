/*
 * Gathers material names from the card level and item tables and yields a message for each
 * non-empty name that the current material library can't find. A missing name used by two rows is
 * reported twice.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Materials that rows of cards and items name and that don't exist.</summary>
internal sealed class MaterialCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates) =>
        CardLevelDecorateExcelManager.Instance.GetList().Select(level => (Name: level.cardBackLight, By: $"cards of level {level.id}"))
            .Concat(PlayerItemExcelManager.Instance.GetList().Select(item => (Name: item.GainItemTail, By: $"the item {item.ID}")))
            .Where(call => call.Name != "" && MaterialLibrary.Current.Find(call.Name) is null)
            .Select(call => $"There is no material {call.Name}, which {call.By} need");
}
