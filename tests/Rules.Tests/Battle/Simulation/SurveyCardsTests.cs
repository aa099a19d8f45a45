using ZarnGame.Surveys;

namespace ZarnGame;

public class SurveyCardsTests
{
    [Theory]
    [InlineData(101, 6, 37, 85, 39, 24, 70, 75, 211)] // No hero, and a card too many.
    [InlineData(1111, 6, 37)] // Too few.
    [InlineData(1111, 6, 6, 85, 39, 24, 70, 75, 211)] // One twice.
    [InlineData(6, 37, 85, 39, 24, 70, 75, 211, 1111)] // The hero last.
    [InlineData(1111, 6, 37, 85, 39, 24, 70, 75, 99999)] // An unknown one.
    [InlineData(1111, 6, 37, 85, 39, 24, 70, 75, 5007)] // A party's card in a duel's deck.
    public void ADeckThatNobodyCouldHaveIsRefused(params int[] deck)
    {
        ShippedContent.Load();
        Assert.Throws<FormatException>(() => DeckSurvey.Run(0, 1, null, null, deck).First());
        Assert.Throws<FormatException>(() => StarterSurvey.Run(0, 1, null, deck).First());
    }

    [Theory]
    [InlineData(1111)]
    [InlineData(5007)]
    [InlineData(99999)]
    public void OnlyCardsOfDuelsAreCompared(int card)
    {
        ShippedContent.Load();
        Assert.Throws<FormatException>(() => CardSurvey.Run(0, 1, card).First());
        Assert.Throws<FormatException>(() => CardSurvey.RunDirectly(0, 1, card).First());
    }
}
