/*
 * Shows the resource bar with a made-up player and plays rewards into it. SampleScreens takes the
 * lobby's place behind IResourceScreens, so the bar's real reward code runs while flights are only
 * a short wait. Coins count up in the bar itself, whereas experience reaches the separate level
 * strip through Receive.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>What the player has, and rewards that land there.</summary>
public sealed class MessagesResourcesScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var level = Make<PlayerDataBar_LvAndExpProgress>();
        level.Object.Rect.AnchoredPosition = new Vector2(0, 200);
        var player = new PlayerDBEntity { AccountMoney = 48250, AccountDiamond = 1320, AccountSoul = 86, AccountLevel = 3, AccountExp = 90 };
        // Set before the bar is shown and updated, because the bar's reward code reads the player
        // and starts its flights through it.
        NewPlayerDataBarPanel.ResourceScreens = new SampleScreens(player, level);

        var bar = Manager.ShowBar<NewPlayerDataBarPanel>();
        bar.UpdatePlayerInfo();
        Step("coins", () =>
        {
            // The balance is raised first, since the number reads it when the flight arrives:
            // 48250 + 250 counts up to 48500.
            player.AccountMoney += 250;
            bar.UpdatePlayerInfo(new SingleFinalRewardData { rewardType = FinalRewardType.Money, quantity = 250 });
        });
        // The player's record isn't touched here; Receive passes the 60 to the strip.
        Step("experience", () => bar.UpdatePlayerInfo(new SingleFinalRewardData { rewardType = FinalRewardType.Experience, quantity = 60 }));
        Step("explain", () => bar.OnClick_ResourceBar(1));
        Step("souls alone", () => bar.ShowBar([FinalRewardType.Soul]));
    }

    private T Make<T>() where T : Component => StaticDataGetter.Templates.Instantiate(typeof(T).Name, Manager.panelParentTrans)!.GetComponent<T>()!;

    /// <summary>Flights are over at once.</summary>
    private sealed class SampleScreens(PlayerDBEntity player, PlayerDataBar_LvAndExpProgress level) : IResourceScreens
    {
        public PlayerDBEntity Player => player;

        public bool IsTicketShopOpen => false;

        public float FlightGapTime => 0.5f;

        /// <summary>
        /// The routine needs a component to run on, and this class is none, so the UI manager
        /// carries it.
        /// </summary>
        public void Fly(RewardFlight flight) => World.Current.FindComponent<OverlapUIManager>()!.StartRoutine(Arrive(flight));

        public Vector3 Open(RewardPlace place, out BorrowedBar? bar)
        {
            // No bar is lent, and every place leads to the level strip's icon.
            bar = null;
            return level.expImg.Transform.Position;
        }

        public void Close(RewardPlace place) { }

        public void Receive(RewardPlace place, int quantity)
        {
            // The flight has been the delay already, so the strip rises at once.
            level.DelayTime = 0;
            level.GetExp(quantity);
        }

        public void RefreshLevel() => level.UpdateContent(player);

        public void ShowLevelUp(int level) => Screens.ShowMessage("A new level!");

        private static System.Collections.IEnumerator Arrive(RewardFlight flight)
        {
            yield return Wait.Seconds(0.3f);
            // Both callbacks run in the same step, first arrival before last, which keeps the
            // order that IResourceScreens describes.
            flight.WhenReached?.Invoke();
            flight.WhenOver?.Invoke();
        }
    }
}
