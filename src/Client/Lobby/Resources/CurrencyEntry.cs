using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>An amount on the screen, its icon, the label that says how much was gained, and the bar that holds them, if any.</summary>
internal readonly record struct CurrencyEntry(UI_ScrollingNumber Number, Transform Icon, LifeTimeScrollingNumberPanel? Label, BorrowedBar? Bar)
{
    public void Show(int amount, bool rolls)
    {
        if (!rolls)
        {
            Number.SetNumberForce(amount);
            return;
        }
        Number.SetAnimationTime(1, 0);
        Number.SetNumber(amount, shouldJump: true);
    }

    /// <summary>The number waits for the first icon, and counts up while the others arrive.</summary>
    public void Gain(IResourceScreens screens, SingleFinalRewardData reward, Vector3 from, Func<PlayerDBEntity, int> amount)
    {
        if (reward.quantity < 1)
        {
            Show(amount(screens.Player), rolls: true);
            return;
        }
        var (number, label) = (Number, Label);
        screens.Fly(new RewardFlight(reward, from, Icon.Position)
        {
            Bar = Bar,
            WhenReached = () =>
            {
                // Coins may have been spent during the flight.
                number.SetNumber(amount(screens.Player), shouldJump: true);
                if (label != null) label.SetNumber(reward.quantity, numFormat: "+{0}");
            },
        });
        number.SetAnimationTime(screens.FlightGapTime, 0);
        number.StopScrolling();
    }
}
