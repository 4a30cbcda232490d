using Xunit.Sdk;
using Xunit.v3;

// A process can run only one host at a time.
[assembly: Parallelization(Mode = ParallelMode.None)]

// The tests run in the order in which they are found. By default it would depend on the repository's folder, and what fails on one machine couldn't be repeated on another.
[assembly: TestCollectionOrderer<UnorderedTestCollectionOrderer>]
[assembly: TestMethodOrderer<UnorderedTestMethodOrderer>]
[assembly: TestCaseOrderer<UnorderedTestCaseOrderer>]
