/// <summary>
/// Pins the parsing of version lists: a new load replaces the old one, entries without exactly two
/// parts are dropped, the first of a repeated name wins, and a space stays part of the value, so "
/// 1" does not match "1".
/// </summary>
public class ExcelVersionTests
{
    [Fact]
    public void KeepsPairsInTheirOrderAndTheFirstOfAName()
    {
        var list = new ExcelVersion();
        list.LoadFromString("old:1");
        list.LoadFromString("b:2;a: 1;;broken;too:many:parts;b:3");

        Assert.Equal("b:2;a: 1", list.ToString());
        Assert.True(list.CheckHash("b", "2"));
        Assert.False(list.CheckHash("a", "1"));
        Assert.Equal("HashNotFound", list.GetHash("old"));
        Assert.False(list.AddSingleVersion("a", "9"));
        Assert.Equal(["b", "a"], list.getNames());
    }
}
