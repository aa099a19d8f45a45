/*
 * Walks through the reward popups with fixed sample data. BuildScreens logs in, opens the first
 * popup at once and hands Step one named action for each further state. Most actions go through
 * Next, which clears the open popups before it opens the wanted one, so each starts from a clean
 * screen. The "rows" action is the exception and depends on the step before it.
 */
namespace ZarnGame.Client;

/// <summary>The popups that announce one reward or a list of them.</summary>
public sealed class RewardPopupsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        Manager.PopupDirectly<SingleRewardPopup>()!.SetSingleReward(new ChestDBEntity { ChestTypeID = "mix_tutorial_reward" });
        // The one-argument overload of this subclass is called, so closing the popup also runs its
        // callback, which sends a request to open the chest.
        Step("invitation", () => Next<SingleRewardClickOkToGetPopup>().SetSingleReward(new ChestDBEntity { ChestTypeID = "silver" }));
        Step("medal", () => Next<SingleRewardPopupV2>().SetAsMedal(new() { rewardType = RewardType.Medal, rewardQuantity = 1, stringParam = "Arena3" }));
        Step("combined", () => Next<SingleRewardPopupV2>().SetAsHomeland("Carousel", 2));
        // GetPopup instead of Next: the popup that "combined" opened is filled again, which also
        // shows that the decoration gives way to the cells.
        Step("rows", () => Manager.GetPopup<SingleRewardPopupV2>().SetAsGeneral(
        [
            new() { rewardType = RewardType.money, rewardQuantity = 500 },
            new() { rewardType = RewardType.chest, chestType = "gold", rewardQuantity = 1 },
            new() { rewardType = RewardType.card, cardType = CardRarityType.epic, rewardQuantity = 2 },
        ]));
        // Six fixed rewards plus one card per rarity, in reverse order of Rarities. Taking the
        // last card needs a non-empty list for each rarity.
        Step("granted list", () => Next<GetRewardEventPopup>().Init(new()
        {
            rewards =
            [
                new() { rewardType = FinalRewardType.Money, quantity = 2000 },
                new() { rewardType = FinalRewardType.Diamond, quantity = 50 },
                new() { rewardType = FinalRewardType.PlayerItem, stringParam = "Hourglass", quantity = 2 },
                new() { rewardType = FinalRewardType.Medal, stringParam = "Arena3", quantity = 1 },
                new() { rewardType = FinalRewardType.Decoration, stringParam = "Cottage", quantity = 1 },
                new() { rewardType = FinalRewardType.DecorationPieces, stringParam = "Windmill", quantity = 4 },
                .. ChestRewardFunction.Rarities.Reverse().Select(static rarity => BaseCardExcelManager.Instance.ChestCardsOf(rarity, 8)[^1])
                    .Select(static id => new SingleFinalRewardData { rewardType = FinalRewardType.SpecificCard, intParam = id, quantity = 10 }),
            ],
        }));
    }

    private T Next<T>() where T : UIPopupBase
    {
        Manager.ClearPopUp();
        return Manager.PopupDirectly<T>()!;
    }
}
