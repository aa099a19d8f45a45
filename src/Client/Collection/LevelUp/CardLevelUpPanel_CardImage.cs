/*
 * Shows the raised card at its old level, then at the new one, and turns stages of its animation
 * into calls to the popup. Init stores the card and picks a show-up trigger, which OnFrame hands
 * to the animator. StartMove, ShowUpFinishCallBack and ShineFinish pass control on through the
 * three callbacks, while StartShine is called from outside once the pieces have run down. AddLevel
 * switches to the new level, and QuickEnd jumps straight to that result.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The card of the level-up popup. Its animations call the methods that move the popup's chain on.</summary>
[NeedsRect]
public class CardLevelUpPanel_CardImage : Component
{
    [Part] public SelfRotateImage rotateImage = null!;
    [Part] public Image coverImage = null!;
    [Part] public Transform cardObject = null!;
    [Part] public CardInfoDisplayInDeckPanel cardInfoDisplay = null!;
    [Part] public GeneralCharCard generalCharCard = null!;
    [Part] public SceneObject confetti = null!;

    [NotCopied] public Action? StartMoveCallBack;
    [NotCopied] public Action? ShowUpFinish;
    [NotCopied] public Action? ShineFinishCallBack;

    [NotCopied] private BaseCardExcelEntity cardData = null!;
    [NotCopied] private int oriLv;
    [NotCopied] private int offset;
    [NotCopied] private SceneObject? effect;

    /// <summary>Set until the first frame in which the animator is active.</summary>
    [NotCopied] private string? showUpTriggerName;

    private Animator anim => GetComponent<Animator>()!;

    private bool IsHero => cardData.cardType == ECardType.Character;

    public void Init(CardDBEntity card, int levelsGained)
    {
        cardData = card.cardExcel!;
        // Copied as a number, so AddLevel still reaches the right level if the record is raised
        // while the animation plays: 4 with an offset of 2 gives 6.
        oriLv = card.CardLevel;
        offset = levelsGained;
        RemoveEffect();
        coverImage.Object.Active = rotateImage.Object.Active = confetti.Active = false;
        rotateImage.isRotate = true;
        generalCharCard.Object.Active = IsHero;
        cardInfoDisplay.Object.Active = !IsHero;
        cardInfoDisplay.ShowProgress(false);
        ShowLevel(oriLv);
        // The trigger is only noted here, because the popup is filled before it is opened.
        // Rarities not named, such as rare and character, get ShowUpTwo.
        showUpTriggerName = cardData.rarityType switch
        {
            CardRarityType.normal or CardRarityType.normal_night => "ShowUpOne",
            CardRarityType.epic or CardRarityType.epic_night or CardRarityType.legendary or CardRarityType.legendary_night => "ShowUpThree",
            _ => "ShowUpTwo",
        };
    }

    public void StartMove() => StartMoveCallBack?.Invoke();

    public void ShowUpFinishCallBack() => ShowUpFinish?.Invoke();

    public void StartShine()
    {
        coverImage.Object.Active = true;
        anim.SetTrigger("StartShine");
        AudioManager.Instance.PlaySound(SoundEvent.LevelUpStart);
        // The night rarities share the show-up of epic and legendary but get no extra effect.
        if (cardData.rarityType is not (CardRarityType.epic or CardRarityType.legendary)) return;
        var name = cardData.rarityType == CardRarityType.epic ? BattleDisplayUtilities.EPIC_CARD_EFFECT : BattleDisplayUtilities.LEGEND_CARD_EFFECT;
        effect = StaticDataGetter.Templates.Instantiate(name, cardObject);
    }

    public void ShineFinish()
    {
        coverImage.Object.Active = false;
        anim.SetTrigger("StartPop");
        ShineFinishCallBack?.Invoke();
    }

    public void AddLevel()
    {
        ShowLevel(oriLv + offset);
        rotateImage.Object.Active = confetti.Active = true;
    }

    public void StopPop() => rotateImage.isRotate = false;

    public void QuickEnd()
    {
        // A trigger still pending would be set on the next frame, after the jump to Done.
        showUpTriggerName = null;
        anim.Play("Done");
        coverImage.Object.Active = false;
        AddLevel();
    }

    public void RemoveEffect()
    {
        if (effect != null) Destroy(effect);
        // Forgetting the effect lets Init and OnHide both call this without destroying it twice.
        effect = null;
    }

    protected override void OnFrame()
    {
        if (showUpTriggerName != null) anim.SetTrigger(showUpTriggerName);
        showUpTriggerName = null;
    }

    private void ShowLevel(int level)
    {
        if (IsHero)
        {
            generalCharCard.InitBasicImage(cardData, showActiveCard: true);
            generalCharCard.InitDecoration(cardData.id, level, showName: true, showLevel: true);
            return;
        }
        var info = new CardInfo { CardId = cardData.id, CardLevel = level };
        cardInfoDisplay.SetNameAndLevel(info);
        // The display is not awaited, so this method may return before it is complete; name and
        // level are set beforehand.
        cardInfoDisplay.SetUpDisplay(info).Forget();
    }
}
