namespace ZarnGame;

static class MapCompiler
{
    public static Dictionary<string, byte[]> Compile(ContentFolder content, List<ContentFault> faults) => [];
}
