/*
 * Puts two skill widgets side by side, one for a sample player and one for a made-up player whose
 * skill has had ResetCD called. Show draws both as InactiveSkill in turn 1.
 */
namespace ZarnGame.Battle;

/// <summary>A hero's skill while it cools down, and one that was good for a single use.</summary>
public sealed class SkillCooldownScene : BattleScreenScene
{
    private const int Gravos = 1309;
    private const int LegendaryLevel = 9;

    protected override void BuildScreens()
    {
        var player = SamplePlayers.At(0);
        Show(player, -150);

        var spent = new PlayerBase(BattlePlayerInfo.GetFakeData(Gravos, deck: [], levels: new() { [Gravos] = LegendaryLevel }));
        spent.init(seed: 1);
        spent.activeSkillCard.ResetCD(1);
        Show(spent, 150);
    }

    private void Show(PlayerBase player, float x)
    {
        // The class name doubles as the template's name, so renaming the class changes which
        // template is looked up.
        var view = StaticDataGetter.Templates.Instantiate(nameof(BattleActiveSkill), Canvas.Transform)!.GetComponent<BattleActiveSkill>()!;
        view.Transform.LocalPosition = new(x, 0, 0);
        view.SetData(player, player.activeSkillCard, EBattleCard1Type.InactiveSkill);
        view.RefreshCoolDown(isCardHidden: false, nowTurn: 1);
    }
}
