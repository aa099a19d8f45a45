/*
 * Keeps a value from before and after the battle for each number in a player's block, and rolls
 * the widgets from one to the other. SetData or SetData_Replay registers the pairs, and the later
 * steps read them. ScrollingTextStep1 resets the numbers and rolls the life, ScrollingELO the
 * rating and its change, ScrollingTextStep2 the keys in scrollingListStep2. Each step ends in a
 * delegate, through which the owner starts the next. SkipScrollingAnim stops the routines and
 * shows the final values.
 */
using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A player's block in a result popup. The rating rolls from its value before the battle to that after it.</summary>
[NeedsRect]
public class BattleResultPlayerInfo : Component
{
    private const float HeightWithoutRating = 176;

    [Part] public Image playerIcon = null!;
    [Part] public Image playerFrame = null!;
    [Part] public LocalizationWithParam playerLevelText = null!;
    [Part] public Text playerNameText = null!;
    [Part] public UI_ScrollingNumber playerHPText = null!;
    [Part] public UI_ScrollingNumber arenaPointText = null!;
    [Part] public UI_ScrollingNumber modifyArenaPointText = null!;
    [Part] public NotFilledImgProgressBarPanel ELOProgressBar = null!;
    [Part] public SceneObject ratingArea = null!;
    [Part] public RatingIcon ratingIcon = null!;
    public AddFriendButton? addFriendButton;
    /// <summary>
    /// Seconds added between numbers that roll one after another.
    /// </summary>
    public float animWaitTime = 0.5f;
    public float textScrollingTime = 1;

    [NotCopied] public Action? AfterScrollHPDelegate;
    [NotCopied] public Action? AfterScrollingAnimation1Delegate;
    [NotCopied] public Action? AfterScrollingAnimation2Delegate;
    [NotCopied] public Action? AfterShowWinnerDelegate;

    /// <summary>Runs at the end of a skip.</summary>
    [NotCopied] public Action? ShowWinner;

    /// <summary>
    /// Keys that roll in the second step; while it is empty, that step ends at once.
    /// </summary>
    [NotCopied] protected readonly List<EBattleResultText> scrollingListStep2 = [];
    /// <summary>
    /// Makes a second skip do nothing until Reset clears it for new data.
    /// </summary>
    [NotCopied] protected bool isSkipped;
    /// <summary>
    /// Chooses the scale of the bar and the rating that stands in when no change is known, so it
    /// must be set before the data.
    /// </summary>
    [NotCopied] private EArenaType ladder = EArenaType.Standard;

    /// <summary>Ids of the tooltips in "UIBattleInfoDesc", by the number they explain.</summary>
    [NotCopied] protected readonly Dictionary<int, string> battleLogDescID = [];
    /// <summary>
    /// Numbers roll and reset in the order of registration; a key that isn't registered is passed
    /// over by the rolls.
    /// </summary>
    [NotCopied] private readonly OrderedDictionary<EBattleResultText, (int Before, int After)> numbers = [];

    /// <summary>
    /// The values double as the index that Onclick_Log receives and as keys of battleLogDescID, so
    /// renumbering them would mix up the tooltips.
    /// </summary>
    public enum EBattleResultText
    {
        playerHPText = 0,
        arenaPointText = 1,
        modifyArenaPointText = 2,

        // In a fair fight
        winTimeText = 3,
        loseTimeText = 4,
    }

    /// <summary>
    /// Made anew at each use, so a changed ladder counts from the next drawing on.
    /// </summary>
    private RatingBar Rating => new(ELOProgressBar, ladder, hasNumberBeside: true);

    /// <param name="eloChange">Overrides the player's entry in the event.</param>
    public virtual void SetData(PlayerBase player, FinishBattleEvent? finish, bool isSelf, bool isLoser, bool isDraw, PlayerELOChange? eloChange = null)
    {
        // Comes first, because it clears the numbers that the rest of the method registers.
        Reset(player, isSelf, player.currentLife);
        playerFrame.Sprite = StaticDataGetter.LoadBattleUISprite(isSelf ? "BattlePlayerFrame" : "BattleRivalFrame");
        playerLevelText.Init($"{player.characterCard.cardLevel}");
        if (addFriendButton != null) addFriendButton.Show(finish is null ? null : player.info.playerAccountId);
        var image = BaseCardExcelManager.Instance.GetDataByID(player.characterCard.cardId)?.imageName;
        // A draw keeps the "02" picture even for a player marked as loser.
        var mood = StaticDataGetter.LoadSpriteInAtlas("Sprite/PortraitForCharCard/", image + (isLoser && !isDraw ? "03" : "02"));
        playerIcon.Sprite = mood != null ? mood : PlayerPortraits.Of(player);

        // Many modes rate nothing, and a spectator can't know which.
        if (eloChange is { eloChange: 0 } rating)
        {
            // A given change of 0 leaves the change number unregistered, so ShowChange keeps it
            // hidden and the rating stands alone.
            SetScrollNumbers(EBattleResultText.arenaPointText, rating.originElo, rating.afterElo);
            return;
        }
        // Without a given change the player's entry in the event counts, and this way a change of
        // 0 is displayed too.
        if ((eloChange ?? finish.EloChangeOf(player.info.playerAccountId)) is { } change)
        {
            SetRating(change.originElo, change.afterElo, change.eloChange);
            return;
        }
        // With no entry at all, the same rating stands before and after, so nothing rolls.
        var elo = ladder.PlayerRating();
        SetScrollNumbers(EBattleResultText.arenaPointText, elo, elo);
    }

    /// <param name="ladder">The ladder of the recorded ratings.</param>
    /// <param name="isRated">False if the record has no ratings from after the battle.</param>
    public void SetData_Replay(PlayerBase player, BattleRecordPlayerDBEntity record, bool isSelf, bool isDraw, EArenaType ladder, bool isRated)
    {
        // Must precede SetData, which already draws the bar on this ladder.
        SetLadder(ladder);
        // An unrated record of 1200 gives 1200 twice and a change of 0, so SetData shows the
        // rating without a change.
        var after = isRated ? record.afterELO : record.ELO;
        PlayerELOChange change = new() { originElo = record.ELO, afterElo = after, eloChange = after - record.ELO };
        SetData(player, null, isSelf, isLoser: !record.isWin, isDraw, change);
    }

    /// <summary>Where everybody plays alone, the frame has the player's own colour and the name none.</summary>
    public void ShowSeatColor(int playerIndex)
    {
        playerFrame.Sprite = StaticDataGetter.LoadBattleUISprite($"BattlePlayerFrame_{playerIndex}");
        playerNameText.Color = SKColors.White;
    }

    public void SetLadder(EArenaType shown)
    {
        ladder = shown;
        ratingIcon.Show(shown);
    }

    /// <summary>
    /// Nothing in this class brings the rating area or the former height back.
    /// </summary>
    public void HideRating()
    {
        ratingArea.Active = false;
        Object.Rect.Height = HeightWithoutRating;
    }

    /// <summary>Registers a number and shows its value from before the battle.</summary>
    public void SetScrollNumbers(EBattleResultText key, int before, int after, string format = "")
    {
        // Registering a key again replaces its pair but keeps its place in the order.
        numbers[key] = (before, after);
        Widget(key).SetNumberForce(before, numFormat: format);
        // The same value at both ends, so the bar starts without a gained or lost stretch.
        if (key == EBattleResultText.arenaPointText) Rating.Show(before, before);
    }

    public virtual void ScrollingTextStep1()
    {
        // Lets the step run again after the numbers have moved.
        SetToOriginValue();
        modifyArenaPointText.Object.Active = false;
        ScrollHP();
    }

    /// <summary>
    /// Reset registers the same life twice; unless that pair is replaced, this skips the wait and
    /// goes straight to the delegate.
    /// </summary>
    public void ScrollHP() => StartRoutine(Roll([EBattleResultText.playerHPText], () => AfterScrollHPDelegate?.Invoke()));

    public virtual void ScrollingELO() =>
        StartRoutine(Roll([EBattleResultText.arenaPointText, EBattleResultText.modifyArenaPointText], AfterScrollingAnimation1));

    public virtual void ScrollingTextStep2()
    {
        // An empty step must report as well, or the popup's count of finished rows would never be
        // complete.
        if (scrollingListStep2.Count == 0) AfterScrollingAnimation2();
        else StartRoutine(Roll(scrollingListStep2, AfterScrollingAnimation2));
    }

    public virtual void SkipScrollingAnim()
    {
        if (isSkipped) return;
        isSkipped = true;
        // Stops the rolls first, so that none of them calls its delegate after the skip and starts
        // another step.
        StopAllRoutines();
        ShowChange();
        foreach (var (key, number) in numbers) Show(key, number.After);
        ShowWinner?.Invoke();
    }

    public virtual void SetToOriginValue()
    {
        foreach (var (key, number) in numbers) Show(key, number.Before);
    }

    public void AfterShowWinnerAnimation1() => AfterShowWinnerDelegate?.Invoke();

    public void AfterScrollingAnimation1() => AfterScrollingAnimation1Delegate?.Invoke();

    public void AfterScrollingAnimation2() => AfterScrollingAnimation2Delegate?.Invoke();

    public void Onclick_Log(int index)
    {
        // An index without a tooltip is ignored.
        if (battleLogDescID.TryGetValue(index, out var id)) Widget((EBattleResultText)index).Explain(Localizer.GetLocalization("UIBattleInfoDesc", id));
    }

    /// <summary>Rolls the numbers one after another instead of together, without moving the bar.</summary>
    public IEnumerator ScrollANotFillProgressBar(IReadOnlyList<EBattleResultText> keys, Action onFinish)
    {
        foreach (var key in keys.Where(numbers.ContainsKey))
        {
            if (!StartRolling(key, moveBar: false)) continue;
            // With the default times, a number is given 1.5 seconds and the last key 1; a number
            // that doesn't change takes no time.
            yield return Wait.Seconds(key == keys[^1] ? textScrollingTime : textScrollingTime + animWaitTime);
        }
        onFinish();
    }

    private void Reset(PlayerBase player, bool isSelf, int life)
    {
        isSkipped = false;
        numbers.Clear();
        modifyArenaPointText.Object.Active = false;
        playerNameText.Content = Text.Escape(player.info.playerAccountName);
        playerNameText.Color = isSelf ? BattleDisplayUtilities.BATTLE_INFO_ALLY_COLOR : BattleDisplayUtilities.BATTLE_INFO_RIVAL_COLOR;
        // Below the word "Defeat", a life that is still rolling down looks like the final one.
        SetScrollNumbers(EBattleResultText.playerHPText, life, life);
    }

    private void SetRating(int before, int after, int change)
    {
        SetScrollNumbers(EBattleResultText.arenaPointText, before, after);
        // A change of -12 rolls from 0 to 12; the number itself has no sign, so the format and the
        // colour must tell a loss from a gain.
        SetScrollNumbers(EBattleResultText.modifyArenaPointText, 0, Math.Abs(change), RatingBar.ChangeFormat(change));
        modifyArenaPointText.GetComponent<Text>()!.Color = RatingBar.ChangeColor(change);
    }

    /// <summary>
    /// Rolls the registered keys together and calls onFinish even if none of them changes, so that
    /// the chain of steps goes on.
    /// </summary>
    private IEnumerator Roll(IReadOnlyList<EBattleResultText> keys, Action onFinish)
    {
        var rolls = false;
        // The operator must not short-circuit, or the numbers after the first rolling one would
        // never start.
        foreach (var key in numbers.Keys.Where(keys.Contains)) rolls |= StartRolling(key, moveBar: true);
        if (rolls) yield return Wait.Seconds(textScrollingTime);
        onFinish();
    }

    /// <returns>False if the number doesn't change.</returns>
    private bool StartRolling(EBattleResultText key, bool moveBar)
    {
        var (before, after) = numbers[key];
        var isRating = key == EBattleResultText.arenaPointText;
        // Comes before the early return, so that a registered change appears even beside a rating
        // that stays the same.
        if (isRating) ShowChange();
        if (before == after) return false;
        var widget = Widget(key);
        widget.SetAnimationTime(textScrollingTime, 0);
        // Assigned at every roll, so that a handler from an earlier one can't go on moving the
        // bar.
        widget.OnUpdateNumber = isRating && moveBar ? now => Rating.Show(before, now) : null;
        widget.SetNumber(after);
        return true;
    }

    /// <summary>
    /// Only SetRating registers the change, so an unrated player's block doesn't show it.
    /// </summary>
    private void ShowChange() => modifyArenaPointText.Object.Active = numbers.ContainsKey(EBattleResultText.modifyArenaPointText);

    private void Show(EBattleResultText key, int value)
    {
        Widget(key).SetNumberForce(value);
        if (key == EBattleResultText.arenaPointText) Rating.Show(numbers[key].Before, value);
    }

    /// <summary>
    /// The default arm also catches the win and lose times, so a subclass that registers those must
    /// override this to give them widgets of their own.
    /// </summary>
    protected virtual UI_ScrollingNumber Widget(EBattleResultText key) => key switch
    {
        EBattleResultText.playerHPText => playerHPText,
        EBattleResultText.arenaPointText => arenaPointText,
        _ => modifyArenaPointText,
    };
}
