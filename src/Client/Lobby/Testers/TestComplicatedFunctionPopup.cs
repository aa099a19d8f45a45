/*
 * Reads four numbers from the inputs, has the server simulate with them and shows the outcome as
 * text. OnClick_Send does nothing unless all four can be parsed. The answer arrives later in
 * CallBack, which prints Summarize on success and the result's own text otherwise. Summarize
 * touches no part of the popup, only the response, the localization and the card table.
 */
using System.Globalization;
using Engine;

namespace ZarnGame.Client;

/// <summary>Has the server simulate days of play, and prints what they brought.</summary>
public class TestComplicatedFunctionPopup : UIPopupBase
{
    [Part] public InputField battleCountInput = null!;
    [Part] public InputField winRateInput = null!;
    [Part] public InputField dayPassInput = null!;
    [Part] public InputField chestTimeInput = null!;
    [Part] public Text ResultText = null!;

    public static string Summarize(Test_ComplicatedResponse response)
    {
        var days = response.RecordEachDay ?? [];
        // Specific cards are under true, everything else under false. A lookup returns an empty
        // sequence for a missing key, so neither side needs a check.
        var rewards = (response.totalFinalReward?.rewards ?? []).ToLookup(static reward => reward.rewardType == FinalRewardType.SpecificCard);
        // Cards are added up by rarity instead of listed singly: 3 and 4 pieces of two cards of
        // the same rarity make one line ending in "X 7".
        return string.Join('\n',
        [
            string.Format(
                Localizer.GetLocalization("UITestFunction", "Summary"),
                days.Sum(static day => day.BattleCount), days.Sum(static day => day.WinCount), response.afterPlayerDBEntity?.ELO,
                days.Sum(static day => day.openAlreadyFinishChest + day.openNewChestCount + day.openNotStartCountDownChest)),
            .. rewards[false].Select(static reward => reward.ToDisplayString()),
            .. from card in rewards[true]
               group card.quantity by BaseCardExcelManager.Instance.GetRarityById(card.intParam) into pieces
               orderby pieces.Key
               select $"{pieces.Key.GetDisplayString()} X {pieces.Sum()}",
        ]);
    }

    public void OnClick_Send()
    {
        // Keeps parsing independent of the device's language, so "0.5" is a half even where a
        // comma is the decimal mark.
        var culture = CultureInfo.InvariantCulture;
        if (!int.TryParse(dayPassInput.Value, culture, out var days) || !int.TryParse(battleCountInput.Value, culture, out var battles)) return;
        if (!float.TryParse(winRateInput.Value, culture, out var winRate) || !float.TryParse(chestTimeInput.Value, culture, out var chestHours)) return;
        // Replaces an older summary, which could otherwise be taken for the new answer.
        ResultText.Content = "...";
        ConnectionController.Instance.SendTestEcoRequest(days, battles, winRate, chestHours, CallBack);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<TestComplicatedFunctionPopup>();

    private void CallBack(Test_ComplicatedResponse response)
    {
        // The answer can come after the popup is gone, and its text must not be touched then.
        if (this != null) ResultText.Content = response.result.IsGeneralSuccsess() ? Summarize(response) : response.result.getDisplayString();
    }
}
