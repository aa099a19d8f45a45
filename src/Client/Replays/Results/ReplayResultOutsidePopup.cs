using Engine;

namespace ZarnGame.Client;

/// <summary>The players, decks and outcome of a replay, outside a battle.</summary>
public class ReplayResultOutsidePopup : UIPopupBase
{
    [Part] public ReplayPlayerList playerList = null!;

    public void Init(SimpleBattleReplay simpleReplay) => playerList.SetData(simpleReplay, showsOutcome: true);

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<ReplayResultOutsidePopup>();
}
