/// <summary>The content that the game ships.</summary>
public class GameContentTests
{
    [Fact]
    public void HasNoMistakes() => Assert.Empty(ContentCheck.Run(ContentFolder.Find().Root));
}
