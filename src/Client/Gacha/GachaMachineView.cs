/*
 * Loads the pictures of a gacha's machine and puts a capsule into each egg image. Show fills the
 * whole machine, while the static ShowEgg fills a single image, so other gacha screens use it for
 * capsules of their own. Both end in Load, which passes the sprite on through a callback.
 */
using Engine;
using static Morvia.Game.Entity.EGachaEggRarity;

namespace ZarnGame.Client;

/// <summary>The picture of a gacha's machine, filled with its capsules.</summary>
[NeedsRect]
public class GachaMachineView : Component
{
    /// <summary>
    /// Matched by position with eggsInMachine: the first image gets R, the second SR, the fourth
    /// SSR. The mix is fixed and says nothing about the gacha's chances.
    /// </summary>
    private static readonly IReadOnlyList<EGachaEggRarity> eggsInMachineRarity =
        [GachaEgg_R, GachaEgg_SR, GachaEgg_R, GachaEgg_SSR, GachaEgg_N, GachaEgg_SSR, GachaEgg_SR, GachaEgg_N, GachaEgg_SSR];

    [Part] private Image gachaMachineImg1 = null!;
    [Part] private Image gachaMachineImg2 = null!;
    [Part] private Image gachaKnobImg = null!;
    [Part] private Image gachaStickersImg = null!;
    [Part] private List<Image> eggsInMachine = [];

    /// <summary>Leaves the image as it is if the gacha has no capsule of that rarity.</summary>
    public static void ShowEgg(Image image, GachaMainExcelEntity gacha, EGachaEggRarity rarity)
    {
        if (GachaEggRarityExcelManager.Instance.GetDataByGachaMainIdAndEggRarity(gacha.GachaEggTypeID, rarity) is { } egg) Load(image, egg.GachaEggRarityImage);
    }

    public void Show(GachaMainExcelEntity gacha)
    {
        Load(gachaMachineImg1, gacha.GachaMachine1Image);
        Load(gachaMachineImg2, gacha.GachaMachine2Image);
        Load(gachaKnobImg, gacha.GachaKnobImage);
        Load(gachaStickersImg, gacha.GachaStickersImage);
        // An image beyond the ninth has no entry here and gets the enum's default value.
        foreach (var (index, egg) in eggsInMachine.Index()) ShowEgg(egg, gacha, eggsInMachineRarity.ElementAtOrDefault(index));
    }

    private static void Load(Image image, string path) => AsyncDataGetter.LoadSprite(path, RewardWidgets.Into(image));
}
