using Engine;

namespace ZarnGame.Client;

/// <summary>The result of a fair fight: both players' life, and the counters of the own round instead of a rating.</summary>
[ResultOf(EGameMode.PvPFairFight)]
public class FairFightBattleResultPopup : BattleResultPopup
{
    /// <summary>The note of a tie makes room for the rival's block.</summary>
    private const float TieNoteDrop = 36;

    private const float Gap = 18;

    [Part] private FairFightResultPlayerInfo ownInfo = null!;
    [Part] private FairFightResultPlayerInfo rivalInfo = null!;

    public override void OnClick_BackToMenu()
    {
        Bridge.FinishBattlePreTo();
        Bridge.FinishBattleForFairFightMode(this, isRecconnectControllerCalled);
    }

    protected override void SetData(ClientBattleControllerBase controller, int winnerRace)
    {
        base.SetData(controller, winnerRace);
        var rival = controller.dataModel.players.Find(player => player.playerIndex != selfPlayerBase!.playerIndex)!;
        selfInfo.Object.Active = false;
        tiePanel.Rect.AnchoredPosition = new(0, -TieNoteDrop);
        Fill(ownInfo, selfPlayerBase!);
        Fill(rivalInfo, rival);

        // The own block has no counters after a tie.
        rivalInfo.Object.Rect.AnchoredPosition = new(0, -ownInfo.Object.Rect.Size.Y - Gap);
        SetResultActions([ownInfo, rivalInfo]);

        // They come and go with the rest of the result, which the base's template has no slot in.
        void Fill(FairFightResultPlayerInfo block, PlayerBase player)
        {
            block.Transform.SetParent(selfInfo.Transform.Parent, keepWorldPlace: false);
            block.Object.Active = true;
            block.SetData(player, finishBattleEvent, isSelf: block == ownInfo, isLoser: winnerRace != player.info.belongRace, isDraw: winnerRace == -1);
        }
    }
}
