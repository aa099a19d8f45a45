/*
 * Offers one step for each kind of announcement, played by four sample characters. Most steps go
 * through Row, which adds to a single shared panel; the others fill cut-in panels of their own.
 * The tokens and the shared panel must be ready before a step runs.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>How a battle announces what its players do.</summary>
public sealed class CutInsScene : InterfaceScene
{
    private BattleCharacter[] tokens = [];

    protected override void BuildScreens()
    {
        tokens = [.. Enumerable.Range(0, 4).Select(Token)];
        var rows = CutinManager.Instance.GetCutinPanel(useTop: false);
        // Empties the panel and makes token 0 its "me", so rows with 0 as caster or receiver
        // address that player as "you".
        rows.Initial(tokens[0], null);
        Step("card", () => Row(0, 1, ECutInType.Card, "1"));
        Step("rival's card", () => Row(1, 0, ECutInType.Card, "2"));
        Step("secret", () => Row(1, 0, ECutInType.SecretCard, "3"));
        Step("skill", () => Row(0, 1, ECutInType.Ultimate, "1121001"));
        // Caster and receiver are the same, so their teams match and the wonder takes the Ally
        // side's row.
        Step("rival's wonder", () => Row(1, 1, ECutInType.Wonder, $"{EWonderType.MissileBase}"));
        // Token 1 isn't "me", so this reminder takes the Enemy side and names the player.
        Step("banana", () => Row(1, 1, ECutInType.Reminder, "Slip"));
        // Repeating this while its row is still listed adds nothing, because AddText skips equal
        // text.
        Step("news", () => rows.AddText(string.Format(Localizer.GetLocalization("BattleScreen", "TimeIsUp"), 5)));
        Step("own skill", () => Manager.CutIn<UltimateCutInPanel>().Init(tokens[0], null, isMe: true, totalPlayers: 2));
        Step("rival's skill", () => Manager.CutIn<UltimateCutInPanel>().Init(tokens[1], null, isMe: false, totalPlayers: 2));
        Step("wonder", () =>
        {
            var band = Manager.CutIn<WonderCutInPanel>();
            var wonder = WonderExcelManager.Instance.GetDataByID($"{EWonderType.MissileBase}")!;
            band.headIcon.Sprite = StaticDataGetter.LoadRoleToken(tokens[0].playerBaseData.characterCard.cardId, "");
            band.word_top.Content = wonder.wonderName;
            band.word_bot.Content = wonder.GetDescWithLevel(level: 1, power: 1);
            band.Show(tokens[1], tokens[0], EWonderType.MissileBase, 1, []);
        });
        Step("words", () => Manager.CutIn<PureStringCutInPanel>().Init("Sudden death!", null));

        void Row(int caster, int receiver, ECutInType type, string id) =>
            rows.AddCutIn(isPlayerAddressed: true, new CutInDA(type, id, caster, receiver, level: 1, param: 0), tokens[caster], tokens[receiver]);
    }

    private static BattleCharacter Token(int seat)
    {
        // Stays inactive, as it serves here to carry player data.
        var token = (BattleCharacter)new SceneObject("Token") { Active = false }.AddComponent(new BattleCharacter());
        token.SetPlayerData(SamplePlayers.At(seat));
        return token;
    }
}
