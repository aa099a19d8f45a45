using Engine;

namespace ZarnGame.Client;

/// <summary>A testers' area beside a deck that starts a local battle against an AI personality. Shown only with <c>AI_TEST_IS_ON</c>.</summary>
public sealed class UIforAI : Component
{
    private const string FixedDeckPersonality = "Pe00482";
    private const int FixedDeckCharacter = 1091;

    [Part] private Toggle useStandardLv = null!;
    [Part] private InputField inputField = null!;
    [Part] private InputField arenaLvInputField = null!;
    [Part] private Text showText = null!;

    [NotCopied] private int deckKey;

    /// <summary>The personality whose id is typed in, if there is one.</summary>
    public AI_PersonalityExcelEntity? Personality => AI_PersonalityExcelManager.Instance.GetDataByID(inputField.Value);

    public void Init(int deckKey) => this.deckKey = deckKey;

    public void OnTextChange() => showText.Content = Personality?.personalityName ?? "...";

    public void OnClick_StartLocalAIMode()
    {
        if (Personality is not { } personality || !Player.CheckDeckIsViable(deckKey).IsGeneralSuccsess()) return;
        var arenaLevel = int.TryParse(arenaLvInputField.Value, out int level) ? level : -1;
        BattleBridgeController.Instance.Start1v1Battle_LocalAI(deckKey, personality.personalityID, useStandardLv.IsOn, arenaLevel);
    }

    public void OnClick_StartLocalAIWithFixDeck() => BattleBridgeController.Instance.Start1v1Battle_LocalAI(
        deckKey, FixedDeckPersonality, true, 1, [4, 23, 7, 12, 37, 29, 5, 6], FixedDeckCharacter);
}
