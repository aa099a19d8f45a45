using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Shows how a reward moves a card's pieces towards its next level, or a hero's towards activation.</summary>
[NeedsRect]
public class GetReward_ProgressBar_Base : Component
{
    [Part] public Text pieceText = null!;
    [Part] public Image scrollImage = null!;
    [Part] public SceneObject arrowImage = null!;

    /// <summary>Says what the pieces are good for.</summary>
    public Text? gainCardText;
    public float animationTime = 0.5f;
    public SKColor colorForMax = new(87, 255, 42);
    public SKColor colorForNotMaxText = SKColors.White;

    [NotCopied] private int numerator;
    [NotCopied] private int increaseAmount;

    /// <summary>The pieces needed; -1 at the top level.</summary>
    [NotCopied] private int denominator;
    [NotCopied] private int level;

    /// <summary>The player's own level allows the card's next one.</summary>
    [NotCopied] private bool canRise;

    /// <summary>False while the bar counts towards a hero's activation.</summary>
    [NotCopied] private bool isNormalProgressBar;
    [NotCopied] private Routine? filling;

    protected Animator? anim => GetComponent<Animator>();

    /// <summary>Shows the pieces that the player has before the reward, which is applied only when the reveal is finished.</summary>
    public void InitText(SingleFinalRewardData reward)
    {
        StopRoutine(filling);
        var record = RevealSupport.RecordOf(reward.intParam);
        record.GetProgressBarUseParams(out isNormalProgressBar, out numerator, out denominator);
        level = record.CardLevel;
        var next = record.cardExcel is { rarityType: var rarity } ? CardLevelUpExcelManager.Instance.getDataByRarityLv(rarity, level + 1) : null;
        canRise = next?.acquireAccountLevel <= Player.playerDBEntity?.AccountLevel;
        increaseAmount = reward.quantity;
        ShowPieces(numerator);
    }

    /// <summary>Shows the pieces with the reward, without animation.</summary>
    public void ShowResult() => ShowPieces(numerator + increaseAmount);

    protected void StartMoving()
    {
        AudioManager.Instance.PlaySound(SoundEvent.LevelUpOneValue);
        filling = StartRoutine(Filling());

        IEnumerator Filling()
        {
            for (var time = 0f; time < animationTime; time += Clock.FrameTime)
            {
                ShowPieces(numerator + increaseAmount * time / animationTime);
                yield return null;
            }
            ShowResult();
            if (anim != null && arrowImage.Active) anim.SetTrigger("Max");
        }
    }

    private void ShowPieces(float pieces)
    {
        var isTopLevel = denominator == -1;
        scrollImage.FillAmount = PieceProgressBarPanel.ShareOf(pieces, denominator);
        var isFull = scrollImage.FillAmount == 1;
        scrollImage.Sprite = StaticDataGetter.LoadScrollBarImage(isFull ? "Green" : isNormalProgressBar ? "Blue" : "White");
        pieceText.Content = isTopLevel ? Localizer.GetLocalization("UICardInfo", "MaxBar") : $"{(int)pieces}/{denominator}";
        arrowImage.Active = isFull && !isTopLevel;
        if (gainCardText == null) return;
        gainCardText.Color = isFull ? colorForMax : colorForNotMaxText;
        gainCardText.Content = isTopLevel ? ""
            : !isNormalProgressBar ? RevealSupport.TextOf(isFull ? "PieceCharUnlockText" : "PieceCharNotFoundText")
            : isFull && !canRise ? ""
            : RevealSupport.TextOf(isFull ? "UpgradeAvailable" : "PiecesMissing", denominator - (int)pieces, level + 1);
    }
}
