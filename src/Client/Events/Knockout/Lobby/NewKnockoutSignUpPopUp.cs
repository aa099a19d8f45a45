/*
 * Presents the season to the player and lets them sign up or withdraw with one button. Showing the
 * popup draws everything once from the held data; after that just the button changes. A press
 * sends the opposite of the current sign-up state and locks the button, and OnSignUpResponse
 * redraws it from the held data, which unlocks it. While the popup is open, a frame check closes
 * it if the season or its rules are gone.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The season's rules, schedule and first prize, with the button that signs the player up or out.</summary>
public class NewKnockoutSignUpPopUp : UIPopupBase
{
    [Part] private Text contextText = null!;
    [Part] private RankRewardsView firstPrize = null!;
    [Part] private Image portrait = null!;
    [Part] private Image rankBG = null!;
    [Part] private Text playerNameText = null!;
    [Part] private Text guildNameText = null!;
    [Part] private Text rankText = null!;
    [Part] private SceneObject areaScore = null!;
    [Part] private Text scoreText = null!;
    [Part] private SceneObject areaNotAttend = null!;
    [Part] private ButtonAnimationComponent btnSign = null!;
    [Part] private Text txtButton = null!;

    public override void OnShow()
    {
        base.OnShow();
        RefreshData();
    }

    public void RefreshData()
    {
        // Draws nothing without the season's rules. The frame check meets the same condition and
        // closes the popup, so no message is needed here.
        if (Held is not { } fullData || fullData.seasonData!.GetExcel()?.GetRuleExcel() is null) return;
        RefreshContent(fullData);
        RefreshPlayerInfo(fullData);
        RefreshButton();
    }

    /// <summary>The grey button still reacts: it signs the player out, or says why they can't enter.</summary>
    public void RefreshButton()
    {
        var sign = Held?.playerSignUpData;
        btnSign.SetInteractable(interactable: true, showInteractable: sign is { isSignUp: false });
        txtButton.Content = TextOf(sign is null ? "SignUpButton_Cannot" : sign.isSignUp ? "SignUpButton_AlreadySignUp" : "SignUpButton_SignUp");
    }

    /// <summary>
    /// Without sign-up data the player has no right to enter, and the press explains that instead
    /// of sending a request.
    /// </summary>
    public void Onclick_SignUp()
    {
        if (Held?.playerSignUpData is not { } sign)
        {
            ShowResult(GameOPResultCode.KnockOut_YouHaveNoRight);
            return;
        }

        new KnockoutSignUpRequestAndResponseHandler(!sign.isSignUp, OnSignUpResponse).Send();
        // Locks the button just while an answer is due, because it is the answer that unlocks it.
        // The look stays as it was: grey for a player who is signed up, normal for one who is not.
        if (ConnectionController.Instance.IsAnswerDue<KnockoutSignUpRequest>()) btnSign.SetInteractable(interactable: false, showInteractable: !sign.isSignUp);
    }

    public void OnSignUpResponse(KnockoutSignUpResponse response)
    {
        // The answer can arrive after the popup has been destroyed, which the engine's comparison
        // with null detects.
        if (this == null) return;
        // The success message needs an open popup, but the button is redrawn in any case, so that
        // it is also unlocked after a failure or while hidden.
        if (IsOpen && response.result.IsGeneralSuccsess()) ShowResult(response.result);
        RefreshButton();
        // The button now does the opposite.
        IgnoreFirstPresses();
        // Without this, a player who taps quickly could undo the sign-up they have just made with
        // a press meant for the first one.
        IgnorePressesUntilPause();
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<NewKnockoutSignUpPopUp>();

    protected override void OnFrameWhileShown()
    {
        if (Held?.seasonData!.GetExcel()?.GetRuleExcel() is null)
        {
            OnClick_ClosePopup();
            ShowResult(GameOPResultCode.UnknowError);
        }
    }

    private void RefreshContent(KnockoutForClientData fullData)
    {
        contextText.Content = fullData.GetRuleString().TrimEnd();
        firstPrize.Show(LeaderBoardRewardManager.Instance.GetReward(fullData.seasonData!.GetExcel()!.LeaderboardID, 1, -1));
    }

    private void RefreshPlayerInfo(KnockoutForClientData fullData)
    {
        var record = fullData.fairFightData;
        var ranges = LeaderboardRangeExcelManager.Instance.GetExcelList(QualifyingBoardOf(fullData.seasonData!) ?? "");
        // If several ranges contain the rank, the last one in the list decides the icon. Without a
        // fair fight record there is no rank to look up, and the icon is chosen for null.
        rankBG.Sprite = BoardStyles.RankIconOf(record is null ? null : ranges?.Values.LastOrDefault(range => range.IsInRange(record.rank, int.MaxValue)));
        rankText.Content = record is null ? "-" : $"{record.rank}";
        scoreText.Content = TextOf("FairFightWins", record?.score ?? 0);
        areaScore.Active = record is not null;
        areaNotAttend.Active = record is null;

        var own = Player.playerDBEntity!;
        portrait.Object.Active = ProfilePhotoExcelManager.Instance.GetDataByID(own.PortraitID) is not null;
        portrait.ShowPortrait(own.PortraitID);
        playerNameText.Content = own.AccountName;
        guildNameText.Content = UnionTexts.Read(Player.playerUnion?.unionDB?.Name);
    }
}
