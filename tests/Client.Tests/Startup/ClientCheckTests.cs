/*
 * Runs the client's content check and expects an empty result.
 */
namespace ZarnGame;

public class ClientCheckTests
{
    [Fact]
    public void TemplatesArtAndSoundsOfTheGameAreWhole() => Assert.Empty(ClientCheck.Run());
}
