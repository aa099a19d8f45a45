/*
 * Lists the rewards of one board by passing its id to the grid, which leaves out ranges with an
 * empty reward pool.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>What each final rank pays.</summary>
public class KnockoutRewardPopUp : UIPopupBase
{
    [Part] private KnockoutRewardList grid = null!;

    public override bool AutoHideByBlackBackground => false;

    public void SetRankReward(string boardId) => grid.SetRankReward(boardId);

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<KnockoutRewardPopUp>();
}
