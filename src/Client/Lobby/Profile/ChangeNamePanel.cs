/*
 * One popup serves three kinds of name. Each SetDataFor method first calls ShowMode for the
 * warning, price and dice, then Edit with the start text, the letter limit and what to do with the
 * confirmed name. They differ in who sends the request and when the popup closes.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Edits the player's name, the name of a homeland layout, or a union's name.</summary>
public class ChangeNamePanel : TextEditPopup
{
    [Part] public SceneObject randomDice = null!;
    [Part] public Text warningText = null!;
    [Part] public Text normalBtnText = null!;
    [Part] public Text costBtnText = null!;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public void SetDataForPlayerName(string currentName, int letterLimit)
    {
        var player = Player;
        // With a free count of 1, the first change (count 0) is free and the second (count 1)
        // costs diamonds.
        var isFree = player.playerSetting!.EditNameCount < Settings.PLAYER_EDIT_NAME_FREE_COUNT;
        AINameGenerator.Instance.Init(Localizer.LanguageName);
        ShowMode(isFree ? "EditPlayerNameWarningFree" : "EditPlayerNameWarning", isFree ? 0 : Settings.PLAYER_EDIT_NAME_COST_DIAMOND, hasDice: true);
        // Until the first change, the field starts empty instead of showing the current name.
        Edit<ChangePlayerNameRequest>(player.playerDBEntity!.IsFirstTimeToChangeName ? "" : currentName, letterLimit,
            static name => ConnectionController.Instance.SendChangePlayerNameRequest(name, isTutorial: false));
    }

    /// <param name="callback">Gets the new name once the server has accepted it.</param>
    public void SetDataForHomelandName(int decoDeckIndex, string currentName, int letterLimit, Action<string> callback)
    {
        ShowMode(null, 0, hasDice: false);
        Edit<EditPlayerDecoDeckRequest>(currentName, letterLimit, name => new EditPlayerDecoDeckRequestAndResponseHandler(
            new() { editMode = EHomelandEditDeckMode.ChangeName, deckIndex = decoDeckIndex, strParam = name }, answer =>
            {
                // Any answer closes the popup, but only a success reaches the callback.
                Onclick_CancelButton();
                if (answer.ResultCode.IsGeneralSuccsess()) callback(name);
            }).Send());
    }

    /// <param name="callback">Gets the new name; sending it is the caller's job.</param>
    public void SetDataForUnionName(string currentName, Action<string> callback)
    {
        ShowMode("EditUnionNameWarning", Settings.UNION_EDIT_NAME_COST_DIAMOND, hasDice: false);
        Edit<EditUnionSettingRequest>(currentName, Settings.MAX_NAME_LENGTH, name =>
        {
            // Closes at once, before the caller has sent anything.
            Onclick_CancelButton();
            callback(name);
        });
    }

    public override void OnShowOver()
    {
        // A new name takes the place of the old one.
        inputField.Propose(inputField.Value);
        base.OnShowOver();
    }

    public void OnClick_RollRandomName()
    {
        var name = AINameGenerator.Instance.GetRandomName();
        // Cuts long names to the limit: with 12 letters allowed, 15 become 12. Min keeps the range
        // valid for shorter names.
        inputField.Propose(name[..Math.Min(name.Length, maxLetters)]);
        OnValueChange(inputField.Value);
    }

    private void ShowMode(string? warningId, int price, bool hasDice)
    {
        warningText.Content = warningId is null ? "" : Localizer.GetLocalization(s_UIChangeName, warningId);
        // The price decides which button label is visible: zero shows the normal one, a positive
        // price the one with the cost.
        normalBtnText.Object.Active = price == 0;
        costBtnText.Object.Active = price > 0;
        randomDice.Active = hasDice;
        costBtnText.Content = $"{price}";
    }
}
