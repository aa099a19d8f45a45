/// <summary>
/// Passes whenever the test runner manages to load and run it.
/// </summary>
public class HouseTests { [Fact] public void Runs() => Assert.True(true); }
