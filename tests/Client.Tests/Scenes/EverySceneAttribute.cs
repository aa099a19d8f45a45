using System.Runtime.CompilerServices;
using Xunit.Sdk;
using Xunit.v3;

namespace ZarnGame;

/// <summary>
/// Runs a test once for each scene, with the scene's name as its argument. The rows of a theory would run one after the other;
/// here each is a test collection of its own, so they run side by side. Each has the trait "scene", by which ./test picks one.
/// </summary>
[XunitTestCaseDiscoverer(typeof(Discoverer))]
[AttributeUsage(AttributeTargets.Method)]
public sealed class EverySceneAttribute([CallerFilePath] string? sourceFilePath = null, [CallerLineNumber] int sourceLineNumber = -1)
    : FactAttribute(sourceFilePath, sourceLineNumber)
{
    public sealed class Discoverer : IXunitTestCaseDiscoverer
    {
        public ValueTask<IReadOnlyCollection<IXunitTestCase>> Discover(ITestFrameworkDiscoveryOptions options, IXunitTestMethod method, IFactAttribute fact) =>
            new([.. SceneCatalog.Names.Select(scene => CaseOf(method, scene))]);

        private static XunitTestCase CaseOf(IXunitTestMethod method, string scene)
        {
            var collection = new XunitTestCollection(method.TestClass.TestCollection.TestAssembly, null, disableParallelization: false, $"Scene {scene}");
            var own = new XunitTestMethod(new XunitTestClass(method.TestClass.Class, collection), method.Method, [scene]);
            var id = UniqueIDGenerator.ForTestCase(own.UniqueID, null, [scene]);
            return new(own, $"{method.MethodName}({scene})", id, @explicit: false, traits: new() { ["scene"] = [scene] }, testMethodArguments: [scene]);
        }
    }
}
