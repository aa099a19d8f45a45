/*
 * Fills a shop slot's window with the gacha's machine and a row of capsules that shows the number
 * of draws, up to ten.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The window of a gacha's shop slot: its machine, and a capsule for each draw.</summary>
public class GachaSlotContent : PackageContentBase
{
    private const int MostEggs = 10;

    [Part] private GachaMachineView machine = null!;
    [Part] private Image eggPattern = null!;

    [NotCopied] private readonly List<Image> eggs = [];

    public override void Init(ShopSlotDBEntity slot)
    {
        if (GachaMainExcelManager.Instance.GetDataByID(slot.itemList[0].itemName) is not { } gacha) return;
        machine.Show(gacha);
        var rarities = Enum.GetValues<EGachaEggRarity>();
        // The capsules cycle through the rarities, starting at the second since numbers begin at
        // 1: with four rarities, number 4 wraps to index 0. A slot of 30 draws shows 10.
        eggs.Fill(eggPattern, [.. Enumerable.Range(1, Math.Min(MostEggs, slot.itemList[0].quantity))], (egg, number) =>
            GachaMachineView.ShowEgg(egg, gacha, rarities[number % rarities.Length]));
    }
}
