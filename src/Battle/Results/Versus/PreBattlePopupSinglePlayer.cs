/*
 * Runs one player's side of the versus screen in stages that its caller starts. InitPlayerData has
 * to come first: it fills the picture and texts, clears both finish flags and takes the two
 * callbacks and the life to count up to. StartFade then runs CountLife, and StartChooseSideAnim
 * shows the spinning card. Each stage sets its flag before it calls back, so the flag can be
 * polled and is already true inside the callback. ResetPos undoes what MoveTo does to the card
 * backs.
 */
using System.Collections;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>One side of the two-player versus screen.</summary>
[NeedsRect]
public class PreBattlePopupSinglePlayer : Component
{
    private const float PulseTime = 0.2f;

    [Part] public Image playerImage = null!;
    [Part] public Text nameText = null!;
    [Part] public Text accountLv = null!;
    [Part] public LocalizationWithParam lvText = null!;
    [Part] public UI_ScrollingNumber healthText = null!;
    [Part] public Animator animForMoneyAndIcon = null!;
    [Part] public PreBattleSinglePlayer_ChooseSideCard chooseSide = null!;
    [Part] public LocalizationWithParam additionalHPText = null!;
    [Part] public PieceImage additionalCardBG = null!;
    [Part] public CanvasGroup cvForGrowth = null!;
    public Text? growthText;
    public List<SingleCardInPreBattlePop> cardList = [];
    public float growthTime = 1;
    public SKColor activeColor_HPText = new(0xFF9BEA5A);
    public SKColor inactiveColor_HPText = Palette.Lilac;
    public SKColor activeColor_CardBg = SKColors.White;
    public SKColor inactiveColor_CardBg = new(0x80FFFFFF);
    public SKColor activeColor_BackCard = SKColors.White;
    public SKColor inactiveColor_BackCard = new(0xFFE4DCFF);

    /// <summary>
    /// Paired with cardList by index. Zip stops at the shorter list, so a card added after
    /// OnCreated isn't put back, and reordering cardList would swap the places.
    /// </summary>
    [NotCopied] private readonly List<(Vector3 Position, Quaternion Rotation)> cardOrigins = [];
    [NotCopied] private int targetShowHP;
    [NotCopied] private Action? finishFadeCallBack;

    [field: NotCopied]
    public bool FadeFinishBool { get; private set; }

    [field: NotCopied]
    public bool ChooseSideAnimFinish { get; private set; }

    protected override void OnCreated() => cardOrigins.AddRange(cardList.Select(static card => (card.Transform.LocalPosition, card.Transform.LocalRotation)));

    public void InitPlayerData(BattleCharacter character, bool isFirst, Action onLifeCounted, Action onSideChosen)
    {
        FadeFinishBool = ChooseSideAnimFinish = false;
        finishFadeCallBack = onLifeCounted;
        chooseSide.Init(isFirst, () =>
        {
            ChooseSideAnimFinish = true;
            onSideChosen();
        });
        cvForGrowth.Alpha = 0;
        // The life text and its background start in their active colours, but the card backs in
        // the inactive one, because the flag replaces their ratio with 0.
        SetBackCardColor(1, useInactiveBacks: true);

        var player = character.playerBaseData;
        var info = player.info;
        playerImage.Sprite = StaticDataGetter.LoadUIVSChar(info.playerDeck.CharacterCardId, info.charModelID, out _);
        nameText.Content = Text.Escape(info.playerAccountName);
        accountLv.Content = $"{info.playerAccountLevel}";
        lvText.Init($"{player.characterCard.cardLevel}");
        additionalHPText.Init($"{info.deckProvidedLife}");
        // This text is optional. The stored ratio is only the gain, so 20 is passed on as 120.
        if (growthText != null) growthText.Content = LifeSources.Percent(info.CardAndCharGrowthRatio + 100);
        targetShowHP = info.maxLife;
        // Counted up from 0 after the players have arrived.
        healthText.SetText("");
    }

    public void StartFade() => StartRoutine(CountLife());

    public void StartChooseSideAnim() => chooseSide.Show();

    public void SetChooseCardDisactive() => chooseSide.Object.Active = false;

    /// <summary>Puts the card backs where the template has them.</summary>
    public void ResetPos()
    {
        foreach (var (card, origin) in cardList.Zip(cardOrigins))
        {
            card.Transform.LocalPosition = origin.Position;
            card.Transform.LocalRotation = origin.Rotation;
            card.Transform.LocalScale = Vector3.One;
            card.setAlpha(1);
        }
    }

    /// <param name="ratio">0 gives the inactive colours, 1 the active ones.</param>
    public void SetBackCardColor(float ratio, bool useInactiveBacks)
    {
        additionalHPText.GetComponent<Text>()!.Color = inactiveColor_HPText.Mix(activeColor_HPText, ratio);
        additionalCardBG.Color = inactiveColor_CardBg.Mix(activeColor_CardBg, ratio);
        // Sets the whole colour, alpha included, so an alpha given by setAlpha before is lost.
        foreach (var card in cardList) card.Image.Color = inactiveColor_BackCard.Mix(activeColor_BackCard, useInactiveBacks ? 0 : ratio);
    }

    private IEnumerator CountLife()
    {
        healthText.SetNumberForce(0);
        yield return null;
        healthText.SetAnimationTime(growthTime, 0);
        healthText.SetNumber(targetShowHP, shouldJump: true);
        // Pulses for as long as the number grows: 1 / 0.2 gives 5 pulses of 0.2 seconds. Other
        // times round up, so 0.5 gives 3 pulses, and the finish comes after 0.6 seconds.
        for (var pulse = 0; pulse < growthTime / PulseTime; pulse++)
        {
            animForMoneyAndIcon.SetTrigger("Scale");
            yield return Wait.Seconds(PulseTime);
        }
        FadeFinishBool = true;
        finishFadeCallBack?.Invoke();
    }
}
