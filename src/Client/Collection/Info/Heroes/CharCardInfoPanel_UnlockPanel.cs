/*
 * Shows the level rewards as a ladder, which the popup refills through Init and which scrolls when
 * opened.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rewards for a hero's levels.</summary>
public class CharCardInfoPanel_UnlockPanel : CharCardInfoPanel_PanelBase
{
    [Part] public RewardLadder ladder = null!;

    public void Init(int cardId) => ladder.Show(RewardSteps.ForLevels(cardId));

    public override void OnShowPanel() => ladder.ScrollToFirstUnclaimed();
}
