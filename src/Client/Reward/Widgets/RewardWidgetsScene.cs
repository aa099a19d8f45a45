/*
 * Fills a grid with sample cells, so that the reward widgets can be seen side by side. An array of
 * reward rows is built from constants and the game's tables, and each row goes to a
 * MissionRewardItem, which has RewardWidgets create the fitting widget. Two last cells bypass
 * those widgets: a big icon with a count, and an AtLeastItem.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A cell for each kind of reward.</summary>
public sealed class RewardWidgetsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var grid = StaticDataGetter.Templates.Instantiate("RewardWidgetsSample", Canvas.Transform)!.Find("Cells")!.Transform;
        var cards = BaseCardExcelManager.Instance;
        // The profile photo and character model tables need at least one row, since they are
        // indexed directly. Dice and wonder skins tolerate an empty table through LastOrDefault.
        // The photo's ID becomes text because Row takes a string; Reward_UI_ProfilePhoto parses it
        // back.
        RewardContentExcelEntity[] rows =
        [
            .. ((RewardType[])[RewardType.money, RewardType.diamond, RewardType.soul, RewardType.missionPoint]).Select(static type => Row(type)),
            .. ChestRewardFunction.Rarities.Select(
                static rarity => new RewardContentExcelEntity { rewardType = RewardType.card, cardType = rarity, rewardQuantity = 8 }),
            .. ChestMainExcelManager.Instance.GetList().Select(static chest =>
                new RewardContentExcelEntity { rewardType = RewardType.chest, chestType = chest.chestType, rewardQuantity = 1 }),
            .. ((CardRarityType[])[CardRarityType.rare, CardRarityType.character]).Select(rarity =>
                new RewardContentExcelEntity { rewardType = RewardType.specificCard, specificCardId = cards.ChestCardsOf(rarity, 3)[0], rewardQuantity = 12 }),
            Row(RewardType.profilePhoto, $"{ProfilePhotoExcelManager.Instance.GetList()[0].ID}"),
            Row(RewardType.charSkin, CharacterModelExcelManager.Instance.GetList()[^1].ID),
            Row(RewardType.diceSkin, CustomDiceExcelManager.Instance.GetList().LastOrDefault()?.ID ?? ""),
            Row(RewardType.wonderSkin, WonderSkinExcelManager.Instance.GetList().LastOrDefault()?.ID ?? ""),
            Row(RewardType.playerItem, MainPanel_MasterKey.masterKeyID),
            Row(RewardType.Decoration, "Cottage"),
            Row(RewardType.DecorationPieces, "Windmill"),
            .. ((RewardType[])[RewardType.emoji, RewardType.Medal]).Select(static type => Row(type)),
        ];
        foreach (var row in rows) Add<MissionRewardItem>().SetData(row);
        // SetWithBig draws on the cell's own icon and text and creates no widget.
        Add<MissionRewardItem>().SetWithBig(RewardType.money, 500);
        Add<AtLeastItem>().Set(CardRarityType.epic, 3);

        // The template is looked up by the class name, so renaming a component class also requires
        // renaming its template.
        T Add<T>() where T : Component => SceneObject.Instantiate(StaticDataGetter.LoadUI(typeof(T).Name), grid).GetComponent<T>()!;
    }

    private static RewardContentExcelEntity Row(RewardType type, string item = "") => new() { rewardType = type, stringParam = item, rewardQuantity = 25 };
}
