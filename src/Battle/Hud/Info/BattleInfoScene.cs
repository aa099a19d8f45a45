/*
 * Puts the players' blocks on a canvas with sample players and registers named steps that bring
 * them into their various states. The steps share one panel and one list of players, and later
 * ones build on what earlier ones left: "hurt" closes the explanations opened before it, and the
 * last steps count on the layout for four. Show builds a whole new set of blocks, while the other
 * helpers change those that stand.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The players' blocks beside the board, with the turn and the explanations that a finger calls up.</summary>
public sealed class BattleInfoScene : BattleScreenScene
{
    private BattlePlayerInfoRootPanel panel = null!;
    private List<PlayerBase> players = [];

    protected override void BuildScreens()
    {
        panel = StaticDataGetter.Templates.Instantiate(nameof(BattlePlayerInfoRootPanel), Canvas.Transform)!.GetComponent<BattlePlayerInfoRootPanel>()!;
        panel.Init();
        Show(2);
        Step("buffs", () => panel.playerInfoPanels[0].OnPointerDown_Buff());
        Step("character", () => panel.playerInfoPanels[1].OnPointerDown_Char());
        Step("thinks", () => panel.playerInfoPanels[0].ShowThinking());
        Step("offline", ShowAbsence);
        Step("hurt", () =>
        {
            panel.Child_OnPointUp();
            // Only the model changes here; the block learns of it through Refresh, which also
            // makes player 1 the acting one.
            players[1].currentLife = 700;
            panel.Refresh(1);
        });
        Step("emojis", ShowEmojis);
        Step("four players", () => Show(4));
        Step("emojis of four", ShowEmojis);
        Step("one of four offline", ShowAbsence);
        // The plate is called directly, because Refresh takes the turn from the running battle, or
        // 0 without one.
        Step("last turns", () => panel.turnInfo_LEFT.RefreshTurn(11));
    }

    /// <summary>Everybody's at once, beside the name of a special kind of battle.</summary>
    private void ShowEmojis()
    {
        foreach (var turn in (BattleInfoRoot_TurnInfo[])[panel.turnInfo_TOP, panel.turnInfo_LEFT])
            turn.tutorialCampaignNameManager!.SetText(EGameMode.PvPFairFight);
        foreach (IPlayerBlock block in panel.playerInfoPanels.Values) block.ShowEmoji("ThumbsUp");
    }

    private void ShowAbsence()
    {
        // ShowThinking reads the flag at the moment of the call, so it has to be set first. It
        // lives on the block and is gone once Show makes new ones.
        panel.playerInfoPanels[0].isAway = true;
        panel.playerInfoPanels[0].ShowThinking();
    }

    private void Show(int count)
    {
        players = [.. Enumerable.Range(0, count).Select(SamplePlayers.At)];
        players[0].diceBuffQueue.Enqueue(new DiceBuff(4));
        Give(players[0], new CactusBuff(300, default, 0), new HelmetBuff(30), new AngryBuff(3, 20, 0, EBuffType.Angry, 0, EBuffUtilityType.Positive));
        Give(players[0], new TimeBombBuff(stepCount: 8, bombDamage: 805, casterIndex: 1, default, cardID: 0));
        Give(players[1], new HelmetBuff(30), new FreezeBuff(2));
        panel.Init(players);
        panel.Refresh(0);
        // This comes after Refresh, which would overwrite the turn with the battle's own count.
        panel.turnInfo_TOP.RefreshTurn(4);
    }

    private static void Give(PlayerBase player, params AbilityBuffBase[] buffs)
    {
        foreach (var buff in buffs) player.buffCarrier.AddPlayerPassiveBuff(buff);
    }
}
